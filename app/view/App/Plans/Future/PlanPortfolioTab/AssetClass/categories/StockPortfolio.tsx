import { useStocks } from '@/api/queries/plans'
import { Box, Circle, Divider, Text } from '@/components/primitives'
import { RemoteImage } from '@/platform/remoteImage'

import { Heading } from './Heading'

export function StockPortfolio() {
  const { data: stocks } = useStocks()

  return (
    <>
      <Heading text="Portfolio" />
      <Text variant="body-13-regular" color="soft-tect" textAlign="center" mb="m">
        These are the companies in our stock portfolio, typically updated every quarter.
      </Text>
      <Divider />
      <Box flexDirection="row" justifyContent="space-between" py={12}>
        <Text variant="button-14-medium">Company</Text>
        <Text variant="button-14-medium">Ticker</Text>
      </Box>
      <Divider />
      {stocks?.data.map(({ id, name, symbol, imageUrl }) => (
        <Box key={id}>
          <Box flexDirection="row" alignItems="center" height={48}>
            <Circle size={24} overflow="hidden">
              <RemoteImage source={{ uri: imageUrl }} style={{ width: 24, height: 24 }} />
            </Circle>
            <Text variant="reg-14-text" flex={1} ml="s" numberOfLines={1}>
              {name}
            </Text>
            <Text variant="reg-14-text" color="soft-tect">
              {symbol}
            </Text>
          </Box>
          <Divider />
        </Box>
      ))}
    </>
  )
}
