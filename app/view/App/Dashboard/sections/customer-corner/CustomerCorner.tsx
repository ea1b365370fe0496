import { Glyph, Icon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

import { useCustomerOptions } from './useCustomerOptions'

export function CustomerCorner() {
  return (
    <Box>
      <Text role="heading" variant="header-h3-18-reg" my="m">
        Customer Corner
      </Text>
      {useCustomerOptions().map(({ title, subtitle, iconName, onPress }) => (
        <Touchable key={title} onPress={() => onPress()}>
          <Divider />
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" py="m">
            <Icon name={iconName} size={40} />
            <Box width="70%">
              <Text variant="tab-17-reg">{title}</Text>
              <Text color="soft-tect">{subtitle}</Text>
            </Box>
            <Glyph name="chevron-forward" size={25} color={colors.offWhite0004} />
          </Box>
        </Touchable>
      ))}
    </Box>
  )
}
