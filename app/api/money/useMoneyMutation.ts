import type { UseMutationOptions } from '@tanstack/react-query'
import { useRef } from 'react'

import { isUnconfirmed, UNCONFIRMED_PAYMENT } from '@/api/cache/isUnconfirmed'
import type { MONEY_RECORDS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { useDisplayMessage } from '@/api/queries/messages'
import { useAppDispatch } from '@/store/hooks'
import { reloadMoney } from '@/store/money'

type Options<Reply, Values> = Pick<UseMutationOptions<Reply, Error, Values>, 'onSuccess'> & {
  touched?: keyof typeof MONEY_RECORDS
  /** The key of another record that it changes. */
  alsoTouched?: string
}

/**
 * A call that moves money. Balance, totals and transactions are loaded anew, without holding up the
 * next screen: after a failure too, since the money has moved all the same when only the answer got
 * lost. Then the user is asked to look before trying again.
 */
export function useMoneyMutation<Reply, Values = void>(
  mutationKey: string,
  mutationFn: (values: Values) => Promise<Reply>,
  { touched = 'wallet', alsoTouched, ...options }: Options<Reply, Values> = {},
) {
  const dispatch = useAppDispatch()
  const { displayError, displayServerError } = useDisplayMessage()

  const isRunning = useRef(false)

  const mutation = useServerMutation({
    mutationKey: [mutationKey],
    mutationFn,
    ...options,
    onError: (error) => {
      if (isUnconfirmed(error)) displayError(...UNCONFIRMED_PAYMENT)
      else displayServerError(error)
    },
    onSettled: () => {
      isRunning.current = false
      void dispatch(reloadMoney(touched))
      if (alsoTouched) void reload(alsoTouched)()
    },
  })

  return {
    ...mutation,
    mutate: (...call: Parameters<typeof mutation.mutate>) => {
      // A second tap can arrive before the button is drawn anew.
      if (isRunning.current) return
      isRunning.current = true
      mutation.mutate(...call)
    },
  }
}
