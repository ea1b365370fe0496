import { FlatList, type FlatListProps } from 'react-native'

import { usePullToRefresh } from '@/components/page/usePullToRefresh'
import { Divider } from '@/components/primitives'

type Props<Item> = Pick<
  FlatListProps<Item>,
  | 'data'
  | 'renderItem'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
> & { reload: () => Promise<unknown> }

/** What the user has saved: cards, accounts, numbers. It comes at once, and can be pulled to load anew. */
export const SavedList = <Item extends { id: string }>({ reload, ...props }: Props<Item>) => (
  <FlatList
    keyExtractor={({ id }) => id}
    ItemSeparatorComponent={Divider}
    contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 }}
    refreshControl={usePullToRefresh(reload)}
    {...props}
  />
)
