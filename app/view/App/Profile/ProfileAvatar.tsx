import { Icon } from '@/components/icons'
import { Box, Circle, Text } from '@/components/primitives'
import { shadows } from '@/components/theme/tokens'
import { RemoteImage } from '@/platform/remoteImage'
import { getEmoji } from '@/services/helpers'
import { PROFILE_TYPES } from '@/services/vocabulary'

type Props = {
  size: number
  pictureUrl?: string
  /** Of the user's investment profile, in any letter case. Its emoji stands at the lower right. */
  investmentType?: string
}

export const ProfileAvatar = ({ size, pictureUrl, investmentType }: Props) => (
  <Box width={size}>
    <Circle
      size={size}
      overflow="hidden"
      bg="grey1"
      borderWidth={size > 60 ? 2 : 1}
      borderColor="offWhite0003"
    >
      {pictureUrl ? (
        <RemoteImage source={{ uri: pictureUrl }} style={{ width: '100%', height: '100%' }} />
      ) : (
        <Icon name="more-avatar" size={size * 0.7} />
      )}
    </Circle>
    {investmentType ? (
      <Circle
        size={24}
        bg="offWhiteWhite"
        boxShadow={shadows.raised}
        position="absolute"
        right={-3}
        bottom={1}
      >
        <Text variant="body-12-regular" containsEmoji>
          {getEmoji(PROFILE_TYPES[investmentType.toLowerCase()])}
        </Text>
      </Circle>
    ) : null}
  </Box>
)
