import { useCards } from '@/api/money/cards'
import type { SavedCard } from '@/api/types/money'
import { OptionRow } from '@/components/option-row/OptionRow'
import { Loaded } from '@/components/page/Loaded'
import { Page } from '@/components/page/Page'
import { Divider } from '@/components/primitives'
import { SavedList } from '@/components/saved-list/SavedList'

import { CardListItem } from './CardListItem'

type Props = { onSelect: (card: SavedCard) => void; onAdd: () => void }

/** All saved cards, and the way to a new one. */
export function SavedCardsPage({ onSelect, onAdd }: Props) {
  const { savedCards, ...query } = useCards()

  return (
    <Page title="Cards" preset="fixed">
      <Loaded queries={[query]} failure="Failed to fetch saved cards.">
        <SavedList
          data={savedCards}
          reload={query.refetch}
          ListHeaderComponent={
            <>
              <OptionRow
                iconName="card"
                name="Add a new card"
                description="We support Mastercard, Visa and Verve."
                onPress={onAdd}
              />
              <Divider />
            </>
          }
          renderItem={({ item }) => <CardListItem card={item} onPress={() => onSelect(item)} />}
        />
      </Loaded>
    </Page>
  )
}
