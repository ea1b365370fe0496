import { createRoutes } from '../http'
import { keptPlans, showPlan } from '../rules/plans'

export const giftsAndChallenge = createRoutes()

giftsAndChallenge.get('/api/v2/challenges/joined-challenges', (call) => {
  const joined = keptPlans(call.get('caller')).filter(({ type }) => type === 'savings')
  return call.json({
    data: joined.map((plan) => ({
      challenge: { planName: 'Pay Day' },
      challengePlan: showPlan(plan),
    })),
  })
})
