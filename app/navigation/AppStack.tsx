import { createStack } from '@/navigation/createStack'
import type { AppStackParams } from '@/navigation/params'
import { useSurveyUserId } from '@/services/settings-store'
import { useAppSelector } from '@/store/hooks'
import { selectUserId, selectUserToken } from '@/store/user/selectors'
import { AuthStack } from '@/view/Auth/AuthStack'

import { NestedStack } from './NestedStack'

const Stack = createStack<AppStackParams>()

/** The gate: signing in or out swaps everything inside it. */
export function AppStack() {
  const isSignedIn = Boolean(useAppSelector(selectUserToken))
  const userId = useAppSelector(selectUserId)
  const owesSurvey = useSurveyUserId() === userId && userId !== null

  return (
    <Stack.Navigator>
      {isSignedIn ? (
        <Stack.Screen
          name="AppStack"
          getComponent={() => NestedStack}
          // The sign-up has a last question, which the prompts of the home screen would cover.
          initialParams={owesSurvey ? { screen: 'SocialSurvey' } : undefined}
        />
      ) : (
        <Stack.Screen name="AuthStack" getComponent={() => AuthStack} />
      )}
    </Stack.Navigator>
  )
}
