import { useScroller } from '@/api/cache/newer-pages'
import { useServerMutation } from '@/api/cache/useServerMutation'
import { searchUsers } from '@/api/newer/users'

/** Finds members by user name or e-mail address: the first page of them. */
export const useSearchUserMutation = () =>
  useServerMutation({
    mutationKey: ['searchUsers'],
    mutationFn: (identifier: string) => searchUsers({ identifier, offset: 0 }),
  })

/** The same as a list, which waits for `refetch`. */
export function useSearchUser(identifier: string) {
  const { data: users, ...list } = useScroller(
    (offset) => searchUsers({ identifier, offset }),
    ['infiniteUsers', identifier],
    { limit: 10, isAutoFetching: false },
  )
  return { ...list, users }
}
