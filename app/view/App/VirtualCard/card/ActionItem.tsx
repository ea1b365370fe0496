import { Icon, type IconName } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = {
  title: string
  subtitle: string
  icon: IconName
  action: () => void
  /** Whether it is on; then only the badge at the end can be pressed. */
  autoFund?: boolean
}

/** What can be done with the card, in one of its sheets. */
export function ActionItem({ title, subtitle, icon, action, autoFund }: Props) {
  const row = (
    <Box flexDirection="row" alignItems="center" gap={12} py="m">
      <Icon name={icon} size={42} />
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Text variant="body-17-regular">{title}</Text>
          {autoFund && (
            <Box px={8} py={2} borderRadius="s" bg={{ custom: `${colors.teal003}4D` }}>
              <Text variant="body-13-regular" color="primary">
                On
              </Text>
            </Box>
          )}
        </Box>
        <Text variant="body-13-regular" color="soft-tect">
          {subtitle}
        </Text>
      </Box>
      {autoFund !== undefined && <AutoFundBadge isOn={autoFund} action={action} />}
    </Box>
  )
  return autoFund === undefined ? <Touchable onPress={action}>{row}</Touchable> : row
}

const AutoFundBadge = ({ isOn, action }: { isOn: boolean; action: () => void }) => (
  <Touchable hitSlop={8} onPress={action}>
    <Box
      flexDirection="row"
      alignItems="center"
      gap={6}
      px={12}
      py={8}
      borderRadius={18}
      bg={isOn ? 'orange001' : 'lightRed'}
    >
      <Text variant="button-14-medium" color={isOn ? 'white' : 'red'}>
        {isOn ? 'Turn off' : 'Turn on'}
      </Text>
      <Icon name="arrow-right" size={10} color={isOn ? 'white' : colors.red} />
    </Box>
  </Touchable>
)
