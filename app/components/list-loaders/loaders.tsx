import type { QueryStatus } from '@tanstack/react-query'
import { ActivityIndicator, View, type ViewStyle } from 'react-native'

import { getComputedHeight } from '@/components/theme'
import { colors } from '@/components/theme/tokens'

const BOTTOM = getComputedHeight(35)

type HeaderLoaderProps = { isFetchingNextPage: boolean; status: QueryStatus; refreshing: boolean }

/** Stands above the rows of a paged list. */
export function HeaderLoader({ isFetchingNextPage, status, refreshing }: HeaderLoaderProps) {
  if (!isFetchingNextPage || status !== 'pending' || refreshing) return null
  return <Spinner style={{ marginTop: 10 }} />
}

/** Stands below the rows of a paged list. */
export function BottomLoader({ isFetchingNextPage }: { isFetchingNextPage: boolean }) {
  return (
    <View style={{ marginBottom: BOTTOM }}>
      {isFetchingNextPage && <Spinner style={{ marginTop: 10, marginBottom: BOTTOM }} />}
    </View>
  )
}

const Spinner = ({ style }: { style: ViewStyle }) => (
  <ActivityIndicator aria-label="Loading" size="large" color={colors.teal001} style={style} />
)
