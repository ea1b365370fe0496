import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { ImagePreview } from './ImagePreview'

const photo = { uri: 'data:image/png;base64,iVBORw0KGgo=', name: 'photo' }
const passport = { identifier: 'A1234', country: 'ng', identityType: 'passport', idImage: photo }
const selfie = { ...passport, preset: 'selfie', selfie: photo }

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('the document waits for the selfie', async () => {
  const params = { ...passport, preset: 'document' }
  const { opened } = await renderScreen(ImagePreview, { userId: 2, params })
  await press('Looks Good')
  expect(opened).toEqual([{ name: 'SelfieIntro', params }])
})

test('a lost answer is no refusal where the profile shows the photos as new', async () => {
  const { opened } = await renderScreen(ImagePreview, { userId: 2, params: selfie })
  standIn.drop('POST /api/v1/identities')
  await press('Looks Good')
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()

  const release = standIn.hold('POST /api/v1/identities')
  standIn.garble('POST /api/v1/identities')
  await press('No, retry uploading')
  expect(screen.getByRole('button', { name: 'Try again' })).toBeDisabled()
  release()
  await waitFor(() => expect(opened).toMatchObject([{ name: 'MessageScreen' }]))

  // Of a document that was pending before, the profile tells nothing.
  await renderScreen(ImagePreview, { userId: 2, params: selfie })
  standIn.garble('POST /api/v1/identities')
  await press('Looks Good')
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
})
