import { useMutation } from '@tanstack/react-query'

import { useScroller } from '@/api/cache/newer-pages'
import { searchUsers } from '@/api/newer/users'
import { useDisplayMessage } from '@/api/queries/messages'

/** Finds members by user name or e-mail address: the first page of them. */
export function useSearchUserMutation() {
  const { displayServerError } = useDisplayMessage()

  return useMutation({
    mutationKey: ['searchUsers'],
    mutationFn: (identifier: string) => searchUsers({ identifier, offset: 0 }),
    onError: (error) => displayServerError(error),
  })
}

/** The same as a list, which waits for `refetch`. */
export function useSearchUser(identifier: string) {
  const { data: users, ...list } = useScroller(
    (offset) => searchUsers({ identifier, offset }),
    ['infiniteUsers', identifier],
    { limit: 10, isAutoFetching: false },
  )
  return { ...list, users }
}
