import { paths } from '@/navigation/paths'
import { EnvConfig } from '@/services/config'

/** The first page of the Plans tab. */
export const plansPage = paths.signedIn({
  screen: 'Home',
  params: { screen: 'PlansStack', params: { screen: 'CreatePlan', params: { screen: 'Plans' } } },
})

/** A plan in the Plans tab, with its first page beneath: where changes and payments end. */
export const planPage = (planId: number) =>
  paths.signedIn({
    screen: 'Home',
    params: {
      screen: 'PlansStack',
      params: { screen: 'PlanDetails', params: { planId }, initial: false },
    },
  })

/** One that has just been made. Opening it closes the wizard. */
export const newPlanPage = (planId: number, fromDashboard?: boolean) =>
  paths.signedIn({ screen: 'PlanDetails', params: { planId, fromDashboard } })

/** What investors have to know, on the service's website. */
export const disclosures = { uri: `${EnvConfig.WEBSITE_BASE_URL}/disclosure` }
