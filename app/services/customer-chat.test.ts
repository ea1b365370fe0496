import { setUserProperty } from './customer-chat'

const ada = { id: 1, email: 'ada@kova.example', firstName: 'Ada' }
const ben = { id: 2, email: 'ben@kova.example', firstName: 'Ben' }

test('the chat restores the conversations of its user, never those of another', async () => {
  for (const user of [ada, ada, ben]) await setUserProperty(user)

  const calls = deviceLog.filter(({ call }) => call === 'resetUser' || call === 'identify')
  expect(calls.map(({ call, args }) => [call, ...args])).toEqual([
    ['resetUser'],
    ['identify', '1', null],
    // The service made this id when it first met Ada.
    ['identify', '1', 'browser'],
    ['resetUser'],
    ['identify', '2', null],
  ])
})
