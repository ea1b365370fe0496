import type { QueryStatus } from '@tanstack/react-query'
import { ActivityIndicator, View } from 'react-native'

import { getComputedHeight } from '@/components/theme'

const COLOR = '#0898A0'
const BOTTOM = getComputedHeight(35)

type HeaderLoaderProps = { isFetchingNextPage: boolean; status: QueryStatus; refreshing: boolean }

/** Stands above the rows of a paged list. */
export function HeaderLoader({ isFetchingNextPage, status, refreshing }: HeaderLoaderProps) {
  if (!isFetchingNextPage || status !== 'pending' || refreshing) return null
  return <ActivityIndicator size="large" color={COLOR} style={{ marginTop: 10 }} />
}

/** Stands below the rows of a paged list. */
export function BottomLoader({ isFetchingNextPage }: { isFetchingNextPage: boolean }) {
  return (
    <View style={{ marginBottom: BOTTOM }}>
      {isFetchingNextPage && (
        <ActivityIndicator
          size="large"
          color={COLOR}
          style={{ marginTop: 10, marginBottom: BOTTOM }}
        />
      )}
    </View>
  )
}
