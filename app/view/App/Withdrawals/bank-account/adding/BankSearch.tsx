import { useState } from 'react'
import { FlatList } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { EmptyAccountState } from '@/view/App/Withdrawals/bank-account/blocks/EmptyAccountState'
import { SearchBar } from '@/view/App/Withdrawals/bank-account/blocks/SearchBar'

type Props<Bank> = { banks: Bank[]; onPress: (bank: Bank) => void }

/** All banks, and those whose name holds what is typed. */
export function BankSearch<Bank extends { id: number | string; name: string }>({
  banks,
  onPress,
}: Props<Bank>) {
  const [search, setSearch] = useState('')

  return (
    <>
      <SearchBar onKeyPress={setSearch} />
      <FlatList
        data={banks.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()))}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ItemSeparatorComponent={Divider}
        contentContainerStyle={{ padding: 16, paddingTop: 8 }}
        renderItem={({ item }) => <BankRow name={item.name} onPress={() => onPress(item)} />}
        ListEmptyComponent={
          <EmptyAccountState
            icon="bank-dark"
            text="Can’t find any banks with what you searched for"
          />
        }
      />
    </>
  )
}

const BankRow = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap={12} minHeight={64}>
      <Icon name="bank" size={40} />
      <Text variant="body-17-regular" numberOfLines={1} flex={1}>
        {name}
      </Text>
      <Icon name="arrow-right" size={12} />
    </Box>
  </Touchable>
)
