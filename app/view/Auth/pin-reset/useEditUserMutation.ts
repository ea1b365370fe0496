import { useServerMutation } from '@/api/cache/useServerMutation'
import { editUser } from '@/api/older/user'
import { setHasPin } from '@/services/settings-store'
import { savePIN } from '@/services/storage'

export const useEditUserMutation = () =>
  useServerMutation({
    mutationKey: ['editUserMutation'],
    mutationFn: ({ id, pin }: { id: number; pin: string }) => editUser({ id, pin }),
    // Here, so that the phone follows the server even if the user has left the page.
    onSuccess: async (_, { pin }) => {
      await savePIN(pin)
      setHasPin(true)
    },
  })
