import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'

import type { CardTransaction } from '@/api/types/money'
import { Icon } from '@/components/icons'
import { formatCurrency } from '@/components/money-format/money'
import { Box, Text, Touchable } from '@/components/primitives'
import { RemoteImage } from '@/platform/remoteImage'
import { formatDate } from '@/services/helpers/dates'

dayjs.extend(advancedFormat)

type Props = { item: CardTransaction; navigateToTransactionDetail: () => void }

export function CardTransactionRow({ item, navigateToTransactionDetail }: Props) {
  const isCredit = item.type === 'CREDIT'

  return (
    <Touchable
      style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 }}
      onPress={navigateToTransactionDetail}
    >
      {item.merchantLogo && !isCredit ? (
        <Box width={36} height={36} p={4} borderRadius={4} bg={{ custom: '#F1F3F5' }}>
          <RemoteImage
            source={{ uri: item.merchantLogo }}
            resizeMode="contain"
            style={{ width: 28, height: 28 }}
          />
        </Box>
      ) : (
        <Icon name={isCredit ? 'plus-transaction' : 'minus-transaction'} size={36} />
      )}
      <Box flex={1}>
        <Text numberOfLines={1}>{item.description || 'No transaction description'}</Text>
        <Text variant="body-13-regular" color="soft-tect">
          {formatDate(item.date, 'Do MMMM, YYYY')}
        </Text>
      </Box>
      <Text variant="num-reg-15" color={isCredit ? 'neutral-dark-mode' : 'orange001'}>
        {isCredit ? '+' : '-'}
        {formatCurrency(item.currency, Number(item.amount))}
      </Text>
    </Touchable>
  )
}
