import { fireEvent, screen, waitFor } from '@testing-library/react-native'

import { renderScreen } from '@/../test/renderScreen'
import { standIn } from '@/../test/standIn'

import { ReviewDetails } from './ReviewDetails'

const photo = { uri: 'data:image/png;base64,iVBORw0KGgo=', name: 'photo', type: 'image/png' }
const params = { code: 'passport', frontImage: photo, bankStatement: photo }

test('a request whose answer got lost counts as sent, since another would be refused', async () => {
  standIn.garble('POST /api/v1/external-wallet-requests')
  const { opened } = await renderScreen(ReviewDetails, { params })
  await fireEvent.press(screen.getByRole('button', { name: 'Submit request' }))
  await waitFor(() => expect(opened).toMatchObject([{ name: 'RequestVirtualAccountSuccess' }]))
})
