import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

let busyPages = 0

/** Whether something runs whose end must not be missed. */
export const isAnybodyStaying = () => busyPages > 0

/** Keeps links from opening a page above this one, say while the user pays on a provider's page. */
export function useStayOnTop(isBusy: boolean) {
  useEffect(() => {
    if (!isBusy) return
    busyPages += 1
    return () => {
      busyPages -= 1
    }
  }, [isBusy])
}

/**
 * Keeps the user from going back while a request runs whose answer must not be missed. Gives the
 * app its own way back: an answer arrives just before its request counts as ended.
 */
export function useStayWhile(isBusy: boolean) {
  const navigation = useNavigation()
  const isLeaving = useRef(false)
  useStayOnTop(isBusy)

  usePreventRemove(isBusy, ({ data: { action } }) => {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP'
    if (isLeaving.current || !isBack) navigation.dispatch(action)
  })

  return function leave() {
    isLeaving.current = true
    navigation.goBack()
    isLeaving.current = false
  }
}
