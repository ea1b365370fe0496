import { Icon, type IconName } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'

type Props = { icon: IconName; text: string }

export const EmptyAccountState = ({ icon, text }: Props) => (
  <Box alignItems="center" py="xl">
    <Icon name={icon} size={68} color={colors.offWhite0004} />
    <Text color="soft-tect" textAlign="center" width="80%" mt="m">
      {text}
    </Text>
  </Box>
)
