import { newNotification, newTransaction } from './new-records'
import type { Member } from './records'
import { newId } from './store'
import { daysAgo } from './values'

/** Adds old transactions and notifications, thousands if need be: do long lists scroll smoothly? */
export function addHistory({ transactions, notifications, wallet }: Member, count: number) {
  for (let position = 1; position <= count; position += 1) {
    const title = `Interest on your wallet, no. ${position}`
    const entry = { type: 'wallet-interest', amount: 1.25, createdAt: daysAgo(400 + position / 4) }
    transactions.push(newTransaction({ ...entry, id: newId(), description: title }))
    const target = { targetType: 'Wallet' as const, targetId: wallet.id }
    notifications.push(newNotification({ ...entry, ...target, id: newId(), title, status: 'read' }))
  }
}
