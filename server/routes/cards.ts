import {
  amount,
  createRoutes,
  filledText,
  flag,
  itemsPage,
  number,
  oneOf,
  optional,
  readBody,
  record,
} from '../http'
import { found, refuse } from '../refuse'
import { deactivateCard, findCard, fundCard, requestCard, withdrawFromCard } from '../rules/cards'
import { checkPassword } from '../rules/session'
import { now } from '../values'

export const cards = createRoutes()

cards.post('/api/v1/card-requests', (call) => {
  requestCard(call.get('caller'))
  return call.json({})
})

/** Also the last one that failed, so that its owner learns of it. */
cards.get('/api/v1/card-requests/pending', (call) => {
  const [latest] = call.get('caller').cardRequests
  return call.json(found(latest?.request_status === 'successful' ? null : latest))
})

cards.post('/api/v1/cards/transaction-requests', (call) => {
  const request = readBody(call, {
    card_id: filledText,
    request_type: oneOf('funding', 'withdrawal'),
    amount,
  })
  const move = request.request_type === 'funding' ? fundCard : withdrawFromCard
  move(call.get('caller'), request.card_id, request.amount)
  return call.json({})
})

cards.get('/api/v1/cards/:accountUuid', (call) => {
  const { profile, card } = call.get('caller')
  const isOwn = profile.account.uuid === call.req.param('accountUuid')
  return call.json(found(isOwn ? card : null))
})

cards.get('/api/v1/cards/:id/transactions', (call) => {
  const caller = call.get('caller')
  findCard(caller, call.req.param('id'))
  return call.json(itemsPage(call, caller.cardTransactions))
})

cards.post('/api/v1/cards/:id/config', (call) => {
  const caller = call.get('caller')
  const card = findCard(caller, call.req.param('id'))
  const { value, details } = readBody(call, {
    value: flag,
    details: record({
      frequency: oneOf('daily', 'weekly', 'monthly'),
      amount,
      config: record({
        hour: between(0, 23),
        week_day: optional(between(1, 7)),
        month_day: optional(between(1, 28)),
      }),
    }),
  })
  card.auto_fund_enabled = value
  card.auto_fund_settings = {
    ...details,
    auto_fund_enabled: value,
    card_id: card.id,
    owner_id: String(caller.profile.id),
    created_at: card.auto_fund_settings?.created_at ?? now(),
    updated_at: now(),
  }
  return call.json({})
})

function between(least: number, most: number) {
  return (value: unknown, name: string) => {
    const given = number(value, name)
    const fits = Number.isInteger(given) && given >= least && given <= most
    return fits ? given : refuse(`${name} must be a whole number from ${least} to ${most}`)
  }
}

cards.patch('/api/v1/cards/:id/:action', (call) => {
  const caller = call.get('caller')
  const action = oneOf('lock', 'unlock', 'deactivate')(call.req.param('action'), 'The action')
  const card = findCard(caller, call.req.param('id'))
  checkPassword(caller, readBody(call, { credential: filledText }).credential)

  if (action === 'deactivate') {
    deactivateCard(caller, card.id)
  } else {
    const is_locked = action === 'lock'
    Object.assign(card, { is_locked, is_unlockable: is_locked, is_fundable: !is_locked })
  }
  return call.json({})
})

// Cards of the older API

cards.get('/api/v2/cards/user-cards', (call) => call.json({ data: [] }))

cards.patch('/api/v2/cards/:cardId', (call) => call.json({}))

cards.delete('/api/v2/cards/:cardId', (call) => call.json({}))
