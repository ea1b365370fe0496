import { ASSET_CLASSES } from '../catalogues'
import { createRoutes, metaPage } from '../http'
import { keptPlans, showPlan } from '../rules/plans'

export const plans = createRoutes()

plans.get('/api/v2/user-plans', (call) => {
  const include = call.req.query('$include')
  const shown = keptPlans(call.get('caller')).map((plan) => showPlan(plan, include))
  return call.json(metaPage(call, shown))
})

plans.get('/api/v2/asset-classes', (call) => call.json({ data: ASSET_CLASSES }))
