import { QUERY_KEYS } from '@/api/cache/keys'
import { reload } from '@/api/cache/reload'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { path } from '@/api/path'
import { sessionOf } from '@/api/reply'
import type { LoginResponse, UserProfile } from '@/api/types/people'
import { apiClient } from '@/services/http'

// What no screen calls: `useSignUp` and `editUserDispatcher` do the same for them.

type ProfileEdit = Partial<UserProfile> & { userId: number }

export const signup = async (email: string, password: string) =>
  sessionOf(await apiClient.post<LoginResponse>('/users', { email, password }))

export const editUser = ({ userId, ...changes }: ProfileEdit) =>
  apiClient.put(path`/users/${userId}`, changes)

export const useEditUserMutation = () =>
  useServerMutation({ mutationFn: editUser, onSuccess: reload(QUERY_KEYS.user) })
