import { Icon, type IconName } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

type Props = { icon?: IconName; text: string }

/** For a list that fills by itself once the user does something. */
export const EmptyList = ({ icon = 'empty-filter', text }: Props) => (
  <Box alignItems="center" px="m">
    <Icon name={icon} size={60} />
    <Text color="soft-tect" textAlign="center" mt="m">
      {text}
    </Text>
  </Box>
)
