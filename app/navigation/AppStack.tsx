import { createStack } from '@/navigation/createStack'
import type { AppStackParams } from '@/navigation/params'
import { useIsOnboarding } from '@/services/settings-store'
import { useAppSelector } from '@/store/hooks'
import { selectUserToken } from '@/store/user/selectors'
import { AuthStack } from '@/view/Auth/AuthStack'

import { NestedStack } from './NestedStack'

const Stack = createStack<AppStackParams>()

/** The gate: signing in or out swaps everything inside it. */
export function AppStack() {
  const isSignedIn = Boolean(useAppSelector(selectUserToken))
  const isOnboarding = useIsOnboarding()

  return (
    <Stack.Navigator>
      {isSignedIn ? (
        <Stack.Screen
          name="AppStack"
          getComponent={() => NestedStack}
          // The sign-up has a last question, which the prompts of the home screen would cover.
          initialParams={isOnboarding ? { screen: 'SocialSurvey' } : undefined}
        />
      ) : (
        <Stack.Screen name="AuthStack" getComponent={() => AuthStack} />
      )}
    </Stack.Navigator>
  )
}
