import { paths } from '@/navigation/paths'

/** A plan's details on the home tab, from which there is a way back to home. */
export const toPlanOnHome = (planId: number) =>
  paths.signedIn({
    screen: 'Home',
    params: {
      screen: 'Dashboard',
      params: { screen: 'PlanDetails', params: { planId, canGoBack: true } },
    },
  })
