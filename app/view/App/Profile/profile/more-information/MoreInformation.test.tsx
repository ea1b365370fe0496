import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { findMember } from '@/../test/standIn'

import { MoreInformation } from './MoreInformation'

test('answers that the server holds as null are saved as unanswered', async () => {
  const { account } = findMember(1).profile
  account.profileSettings = { gender: 'Female', jobSector: null } as never
  await renderScreen(MoreInformation)
  await screen.findByText('Female')
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }))

  await waitFor(() =>
    expect(account.profileSettings).toEqual({
      employmentStatus: '',
      gender: 'Female',
      jobSector: '',
      maritalStatus: '',
      monthlyIncomeRange: '',
    }),
  )
})
