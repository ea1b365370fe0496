import { onSessionEnd, tellSessionEnd } from './session-end'
import { onUnconfirmed, tellUnconfirmed } from './unconfirmed'

test('a window that closes late leaves the next one its listeners', () => {
  const closeWindow = [onUnconfirmed(() => {}), onSessionEnd(async () => {})]
  const heard: unknown[] = []
  onUnconfirmed((touched) => heard.push(touched))
  onSessionEnd(async (token) => void heard.push(token))
  closeWindow.forEach((stop) => stop())

  tellUnconfirmed('wallet')
  void tellSessionEnd('sess_1')
  expect(heard).toEqual(['wallet', 'sess_1'])
})
