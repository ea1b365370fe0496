import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { Switch } from '@/components/switch/Switch'

type Props = {
  text: string
  tag?: string
  /** Makes it a switch. */
  value?: boolean
  onPress: () => void
}

export const MoreButton = ({ text, tag, value, onPress }: Props) => (
  <Touchable
    // A switch speaks for its row.
    {...(value !== undefined && ({ accessible: false, role: 'none', tabIndex: -1 } as const))}
    style={{ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 20 }}
    onPress={onPress}
  >
    <Text flex={1}>{text}</Text>
    {tag && (
      <Box px={10} py={4} my={-1} bg="offWhite0003" borderRadius={20}>
        <Text variant="body-12-regular" color="primary">
          {tag}
        </Text>
      </Box>
    )}
    {value === undefined ? (
      <Icon name="grey-arrow" size={14} />
    ) : (
      <Switch
        aria-label={text}
        value={value}
        onValueChange={onPress}
        // Drawn at 0.8 of its size, it would stand off the edge.
        style={{ marginVertical: -5, marginRight: -5 }}
      />
    )}
  </Touchable>
)
