import { paths } from '@/navigation/paths'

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
