import { act, screen } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'

import { pickPhoto } from './pick-photo'

test.each([
  [{ errorCode: 'permission', errorMessage: 'Not now' }, 'Permission denied'],
  [{ errorCode: 'camera_unavailable' }, 'Camera unavailable'],
  [{ errorCode: 'others', errorMessage: 'Disk is full' }, 'Disk is full'],
  [{ errorCode: 'others' }, 'Something went wrong'],
])('the picker answers %j', async (answer, title) => {
  deviceAnswers.mediaPicker = { openLibrary: async () => answer }
  await renderScreen(<></>)
  expect(await act(() => pickPhoto())).toBeUndefined()
  expect(screen.getByText(title)).toBeOnTheScreen()
})
