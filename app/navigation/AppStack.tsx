import { createStack } from '@/navigation/createStack'
import type { AppStackParams } from '@/navigation/params'
import { useAppSelector } from '@/store/hooks'
import { selectUserToken } from '@/store/user/selectors'
import { AuthStack } from '@/view/Auth/AuthStack'

import { NestedStack } from './NestedStack'

const Stack = createStack<AppStackParams>()

/** The gate: signing in or out swaps everything inside it. */
export function AppStack() {
  const isSignedIn = Boolean(useAppSelector(selectUserToken))

  return (
    <Stack.Navigator>
      {isSignedIn ? (
        <Stack.Screen name="AppStack" getComponent={() => NestedStack} />
      ) : (
        <Stack.Screen name="AuthStack" getComponent={() => AuthStack} />
      )}
    </Stack.Navigator>
  )
}
