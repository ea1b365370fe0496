import type { PathConfigMap } from '@react-navigation/native'

import type { RootParams } from './params'

/** Where the paths of links lead. A path counts as a whole; a literal segment goes before a parameter. */
export const pathConfigMap: PathConfigMap<RootParams> = {
  App: {
    screens: {
      AppStack: {
        screens: {
          Home: {
            screens: {
              Dashboard: 'dashboard',
              Feed: {
                // The list stands beneath an article.
                initialRouteName: 'FeedScreen',
                screens: { FeedScreen: 'feed', SingleFeed: 'feed/:id' },
              },
              PlansStack: { screens: { CreatePlan: { screens: { Plans: 'plans' } } } },
              FutureWalletStack: { screens: { WalletScreen: 'wallet/:virtualCard?' } },
            },
          },
          WalletStack: { screens: { AddMoney: 'wallet/fund-wallet' } },
          AffiliateProgramStack: {
            screens: { AffiliateProgram: 'account/affiliates-and-referrals' },
          },
          Notifications: 'account/notifications',
          OnboardingSeries: 'onboarding-series',
          AccountsAndCardsStack: { screens: { SelectOption: 'account/banks-and-cards' } },
          ProfileStack: {
            initialRouteName: 'Profile',
            screens: {
              Profile: 'account/profile/additional-information',
              MoreInformation: 'account',
            },
          },
          IDStack: { screens: { IDVerification: 'account/verification' } },
        },
      },
      AuthStack: {
        // Going back leads to the first screen that fits the user.
        initialRouteName: 'InitialRoute',
        screens: { EnterPhoneNumber: 'signup', Login: 'login' },
      },
    },
  },
}
