import { type NavigationAction, NavigationContainer } from '@react-navigation/native'
import { QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react-native'
import { type ComponentType, isValidElement, type ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { findMember } from '@/../server/store'
import { queryClient } from '@/api/cache/query-client'
import { ThemeProvider } from '@/components/primitives'
import { ThemeManager } from '@/components/theme/palette'
import { Notification } from '@/components/toast'
import { createStack } from '@/navigation/createStack'
import { AlertHost } from '@/platform/alert'
import { setItemToStorage } from '@/services/storage'
import { createStore } from '@/store'
import { editUserAction, setToken, setUserId } from '@/store/user/actions'

const Stack = createStack()

type Options = {
  /** Who is signed in: 1 is Ada, who has money and plans, 2 is Bola, who is new; 0 nobody. */
  userId?: number
  /** Parameters of the route, for a screen given as a component. */
  params?: object
}

/**
 * Draws a screen with all that the app gives its screens, over the stand-in server.
 * `opened` collects where it wants to go: the page that each `navigate`, `push`, `replace` or `reset`
 * would end on, as `{ name, params }`, or else the action, such as "GO_BACK".
 */
export async function renderScreen(
  // Screens take the props of their own route, whichever it is.
  // oxlint-disable-next-line typescript/no-explicit-any
  screen: ReactElement | ComponentType<any>,
  { userId = 1, params }: Options = {},
) {
  queryClient.clear()
  queryClient.setDefaultOptions({
    queries: { ...queryClient.getDefaultOptions().queries, retry: false },
  })

  const store = createStore()
  if (userId) {
    const token = `sess_${userId}_1`
    await setItemToStorage('sessionToken', token)
    store.dispatch(setUserId(userId))
    store.dispatch(setToken(token))
    store.dispatch(editUserAction(structuredClone(findMember(userId).profile)))
  }

  const opened: (Target | string)[] = []
  const Screen = isValidElement(screen) ? () => screen : (screen as ComponentType)
  const result = await render(
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Provider store={store}>
          <ThemeProvider>
            <ThemeManager>
              <NavigationContainer onUnhandledAction={(action) => opened.push(pageOf(action))}>
                <Stack.Navigator>
                  <Stack.Screen name="Screen" component={Screen} initialParams={params} />
                </Stack.Navigator>
              </NavigationContainer>
              <Notification />
              <AlertHost />
            </ThemeManager>
          </ThemeProvider>
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>,
  )
  return { ...result, store, opened }
}

type Target = { name?: string; params?: { screen?: string; params?: object } }

function pageOf({ type, payload = {} }: NavigationAction): Target | string {
  const { name, params, routes } = payload as Target & { routes?: Target[] }
  let page: Target = routes?.at(-1) ?? { name, params }
  while (page.params?.screen) page = { name: page.params.screen, params: page.params.params }
  return page.name ? page : type
}

/** Runs hooks as a screen would: `current` is what they gave last. */
export async function runHooks<Result>(useHooks: () => Result, userId?: number) {
  const hooks = {} as { current: Result }
  const Screen = () => {
    hooks.current = useHooks()
    return null
  }
  const { store } = await renderScreen(<Screen />, { userId })
  return { hooks, store }
}
