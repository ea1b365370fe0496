import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Circle, Text, Touchable } from '@/components/primitives'
import { getComputedWidth, screenWidth } from '@/components/theme'
import { colors, shadows } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { RemoteImage } from '@/platform/remoteImage'
import { logEvent } from '@/services/analytics'
import { formatDateDistance } from '@/services/helpers/dates'

import type { CampaignCard } from './useCampaignCards'

/** Lower on narrow phones, where the two pictures with words in them would lose some. */
export const CARD_HEIGHT = Math.min(175, (screenWidth - 32) / 1.96)

type Props = {
  campaign: CampaignCard
  /** Its place among the cards. */
  index: number
  showSetupGuide: () => void
}

export function Campaign({ campaign, index, showSetupGuide }: Props) {
  const navigation = useNavigation()
  const { type, title = '', url = '' } = campaign

  const open = () => {
    switch (type) {
      case 'setup-guide':
        return showSetupGuide()
      case 'onboarding-series':
        return navigation.navigate(...paths.signedIn({ screen: 'OnboardingSeries' }))
      case 'article':
        return navigation.navigate(
          ...paths.signedIn({ screen: 'ExternalLinks', params: { uri: url } }),
        )
      case 'video':
        return navigation.navigate(
          ...paths.signedIn({ screen: 'FullScreenVideo', params: { title, uri: url } }),
        )
      case 'image':
        return navigation.navigate(
          ...paths.signedIn({ screen: 'FullScreenImage', params: { imageUrl: url } }),
        )
    }
  }

  const handlePress = () => {
    if (type === 'onboarding-series') logEvent('open_onboarding_series')
    else {
      logEvent('open_campaign_card', {
        origin_screen_name: 'home',
        campaign_title: title,
        campaign_type: type,
        campaign_slot: index,
      })
    }
    open()
  }

  const card = drawCard(campaign)
  // Newer kinds of campaigns than this app knows.
  if (!card) return null

  const hasWords = type === 'video' || type === 'article'

  return (
    <Touchable
      aria-label={hasWords ? undefined : title || 'Kova Onboarding Series'}
      style={[styles.card, hasWords && styles.outlined]}
      onPress={handlePress}
    >
      {card}
    </Touchable>
  )
}

function drawCard({ type, title, description, createdAt, thumbnailUrl }: CampaignCard): ReactNode {
  const picture = { uri: thumbnailUrl }
  switch (type) {
    case 'setup-guide':
      return (
        <RemoteImage source={require('@/assets/images/getting-started.jpg')} style={styles.whole} />
      )
    case 'onboarding-series':
      return (
        <RemoteImage
          source={require('@/assets/images/onboarding-series.jpg')}
          style={styles.whole}
        />
      )
    case 'video':
      return (
        <Box flex={1} flexDirection="row">
          <Box flex={1} p="m">
            <Text variant="num-reg-15" fontWeight="600" numberOfLines={2}>
              {title}
            </Text>
            <Text variant="body-12-regular" color="soft-tect" mt={6} numberOfLines={3}>
              {description}
            </Text>
            <Age createdAt={createdAt} />
          </Box>
          <Box width={getComputedWidth(95)}>
            <RemoteImage source={picture} style={[styles.whole, styles.right]} />
            <Circle size={20} bg="white" position="absolute" right={12} bottom={12}>
              <Icon name="play-dark" size={7} />
            </Circle>
          </Box>
        </Box>
      )
    case 'article':
      return (
        <>
          <RemoteImage source={picture} style={[styles.top, { height: CARD_HEIGHT - 70 }]} />
          <Box flex={1} px="m" py={12}>
            <Text variant="num-reg-15" fontWeight="600" numberOfLines={1}>
              {title}
            </Text>
            <Age createdAt={createdAt} />
            <Box position="absolute" right={16} bottom={10}>
              <Icon name="article-light" size={20} />
            </Box>
          </Box>
        </>
      )
    case 'image':
      return <RemoteImage source={picture} style={styles.whole} />
  }
}

const Age = ({ createdAt }: Pick<CampaignCard, 'createdAt'>) => (
  <Box flexDirection="row" alignItems="center" gap={5} mt={{ custom: 'auto' }}>
    {createdAt && <Icon name="campaign-time" size={10} />}
    <Text variant="body-12-regular" color="soft-tect">
      {formatDateDistance(createdAt)}
    </Text>
  </Box>
)

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    marginBottom: 20,
    borderRadius: 16,
    backgroundColor: colors.offWhiteWhite,
    boxShadow: shadows.card,
  },
  // White on white needs a line.
  outlined: { borderWidth: 1, borderColor: colors.offWhite0003 },
  whole: { flex: 1, borderRadius: 16 },
  right: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  top: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
})
