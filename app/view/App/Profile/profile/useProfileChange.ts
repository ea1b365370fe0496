import { useNavigation } from '@react-navigation/native'

import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import type { ProfileStackParams, ScreenProps } from '@/navigation/params'
import type { ThunkResult } from '@/store/types'

const reloadUser = reload(QUERY_KEYS.user)

/**
 * Saves a change with a thunk, and keeps the user until it has. The page that says so takes the place
 * of the form. A sheet closes first, through its `exit` as the last argument.
 */
export function useProfileChange<Values = void>(
  itemUpdated: string,
  save: (values: Values) => Promise<ThunkResult>,
  exit = (goOn: () => void) => goOn(),
) {
  const navigation = useNavigation<ScreenProps<ProfileStackParams, 'Profile'>['navigation']>()
  const { mutate, isPending } = useServerMutation({
    mutationFn: save,
    // However it ends: the change may have been made although its answer got lost.
    onSettled: () => void reloadUser(),
  })
  useStayWhile(isPending)

  const showSuccess = () => {
    const profile = navigation.getState().routes.find(({ name }) => name === 'Profile')
    navigation.reset({
      index: 1,
      routes: [
        // The one that is open, if any, so that it need not begin anew.
        { name: 'Profile', key: profile?.key },
        { name: 'Success', params: { itemUpdated } },
      ],
    })
  }

  return {
    isSaving: isPending,
    save: (values: Values) =>
      mutate(values, {
        onSuccess: ({ requestStatus }) => {
          if (requestStatus === 'success') exit(showSuccess)
        },
      }),
  }
}
