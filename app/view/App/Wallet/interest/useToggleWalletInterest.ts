import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { toggleWalletInterest } from '@/api/newer/wallet'

export const useToggleWalletInterest = () =>
  useServerMutation({
    mutationKey: ['toggleWalletInterest'],
    mutationFn: toggleWalletInterest,
    // Also after a failure: the switch shows what the server has, and its answer may have got lost.
    onSettled: reload(QUERY_KEYS.wallet),
  })
