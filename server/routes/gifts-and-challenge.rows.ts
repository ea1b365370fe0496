import type { Row } from '../test-calls'

export const giftsAndChallengeRows: Row[] = [
  {
    call: 'GET /api/v2/challenges/joined-challenges',
    reply: { data: [{ challenge: { planName: 'Pay Day' }, challengePlan: { id: 108 } }] },
  },
]
