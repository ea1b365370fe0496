import { useState } from 'react'
import { FlatList } from 'react-native'

import { OptionRow } from '@/components/option-row/OptionRow'
import { Divider } from '@/components/primitives'
import { EmptyAccountState } from '@/view/App/Withdrawals/bank-account/blocks/EmptyAccountState'
import { SearchBar } from '@/view/App/Withdrawals/bank-account/blocks/SearchBar'

type Props<Bank> = {
  banks: Bank[]
  onPress: (bank: Bank) => void
  placeholder?: string
  /** Says that no bank has such a name. */
  noMatch?: string
}

/** All banks, and those whose name holds what is typed. */
export function BankSearch<Bank extends { id: number | string; name: string }>({
  banks,
  onPress,
  placeholder,
  noMatch = 'Can’t find any banks with what you searched for',
}: Props<Bank>) {
  const [search, setSearch] = useState('')

  return (
    <>
      <SearchBar placeholder={placeholder} onKeyPress={setSearch} />
      <FlatList
        data={banks.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()))}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ItemSeparatorComponent={Divider}
        contentContainerStyle={{ padding: 16, paddingTop: 8 }}
        renderItem={({ item }) => (
          <OptionRow iconName="bank" name={item.name} onPress={() => onPress(item)} />
        )}
        ListEmptyComponent={<EmptyAccountState icon="bank-dark" text={noMatch} />}
      />
    </>
  )
}
