import { useServerMutation } from '@/api/cache/useServerMutation'
import { editUser } from '@/api/older/user'
import { setHasPin } from '@/services/settings-store'
import { savePIN } from '@/services/storage'
import { useIsSameUser } from '@/store/user/useIsSameUser'

export function useEditUserMutation() {
  const isSameUser = useIsSameUser()

  return useServerMutation({
    mutationKey: ['editUserMutation'],
    mutationFn: ({ id, pin }: { id: number; pin: string }) => editUser({ id, pin }),
    // Here, so that the phone follows the server even if the user has left the page.
    onSuccess: async (_, { pin }) => {
      if (!isSameUser()) return
      await savePIN(pin)
      setHasPin(true)
    },
  })
}
