import { useNavigation, usePreventRemove } from '@react-navigation/native'

/** Keeps the user from going back while a request runs whose answer must not be missed. */
export function useStayWhile(isBusy: boolean) {
  const navigation = useNavigation()

  usePreventRemove(isBusy, ({ data: { action } }) => {
    // The app itself may move on, also just before the request counts as ended.
    if (action.type !== 'GO_BACK' && action.type !== 'POP') navigation.dispatch(action)
  })
}
