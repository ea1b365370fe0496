import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Button } from 'react-native'

import { renderScreen } from '@/../test/renderScreen'
import { fetchUserNotification } from '@/api/older/notifications'
import type { ServerNotification } from '@/api/types/content'

import { NotificationItem } from './NotificationItem'

function Inbox({ items }: { items: ServerNotification[] }) {
  const [position, setPosition] = useState(0)
  const item = items[position]
  return (
    <>
      <Button title="Next" onPress={() => setPosition(1)} />
      {item && <NotificationItem item={item} handleNavigation={() => {}} />}
    </>
  )
}

test('a card that a list uses again marks each of its notifications as read', async () => {
  await renderScreen(<></>)
  const load = async () => (await fetchUserNotification(0)).data
  const unread = (await load()).filter(({ status }) => status === 'unread').slice(0, 2)

  await renderScreen(<Inbox items={unread} />)
  await fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(async () => {
    const ids = unread.map(({ id }) => id)
    const statuses = (await load()).filter(({ id }) => ids.includes(id)).map(({ status }) => status)
    expect(statuses).toEqual(['read', 'read'])
  })
})
