import { useCallback, useRef } from 'react'
import type { ViewToken } from 'react-native'

import type { ServerNotification } from '@/api/types/content'
import { useAppDispatch } from '@/store/hooks'
import { readUserNotificationsDispatcher } from '@/store/server-notifications/thunks'

type Change = { viewableItems: ViewToken<ServerNotification>[] }

/** Tells the server, once for each notification, that the user has seen it: for a list's props. */
export function useReadMarks() {
  const dispatch = useAppDispatch()
  const marked = useRef(new Set<number>())

  // The list keeps the first function that it gets.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: Change) => {
      for (const { item } of viewableItems) {
        if (item.status !== 'unread' || marked.current.has(item.id)) continue
        marked.current.add(item.id)
        void dispatch(readUserNotificationsDispatcher(item.id))
      }
    },
    [dispatch],
  )
  return { onViewableItemsChanged, viewabilityConfig: HALF_OF_IT }
}

const HALF_OF_IT = { itemVisiblePercentThreshold: 50 }
