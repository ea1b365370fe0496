/*
 * Holds the contents of the welcome letter's two pages. The first is fixed text, while the second
 * fetches the onboarding series and previews its opening videos. Neither page scrolls or closes
 * anything itself: the letter wraps them in scroll views and supplies the width and the callback.
 */
import { Image } from 'react-native'

import { useGetOnboardingSeries } from '@/api/onboarding-series'
import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedHeight } from '@/components/theme'
import { toDurationText } from '@/view/App/Dashboard/onboarding-series/toDurationText'

export const IntroSlide = () => (
  <Box px="l" pt={32}>
    <Text role="heading" variant="header-h1-24-bold" mb={20}>
      Welcome to Kova
    </Text>
    <Text mb="m">
      Thank you for choosing Kova for your investment journey. Our mission is to be your personal
      financial partner: to help you grow your wealth and reach your financial goals.
    </Text>
    <Text mb="m">
      We believe that everyone can grow with access to high-quality investments and the knowledge to
      make the best of them. You have taken the first step, and we look forward to watching you
      grow.
    </Text>
    <Text mb="m">Love and returns,</Text>
    <Icon name="founder-signature" ignoreSize />
    <Text variant="links-15-bold" mt={12}>
      Maya Lawson,
    </Text>
    <Text color="soft-tect">Founder & CEO, Kovafund</Text>
  </Box>
)

/**
 * The width comes from the letter, which is narrower than the screen, so that the picture fills
 * the page exactly.
 */
type SeriesProps = { width: number; watchSeries: () => void }

export function SeriesSlide({ width, watchSeries }: SeriesProps) {
  // The list is sliced without a check, so the hook has to return an array even before the videos
  // have arrived.
  const { onboardingVideos } = useGetOnboardingSeries()

  // At most three videos are listed; fewer give fewer rows, and none leaves only the text. The
  // first row gets its different icon by position, not because anything is playing. Rows do not
  // react to presses, only the picture does. The address is the key, so no two videos may share
  // one.
  return (
    <>
      <Touchable aria-label="Watch the series" onPress={watchSeries}>
        <Image
          source={require('@/assets/images/kova-onboarding-series-with-gradient.jpg')}
          style={{ width, height: getComputedHeight(200) }}
        />
      </Touchable>
      <Box px="l" pt="m">
        <Text role="heading" variant="header-h2-20-bold" mb="s">
          The Kova Onboarding Series
        </Text>
        <Text color="soft-tect" mb="m">
          In this series of videos, we’ll show you how to get around the app. We have made the app
          simple to use but we offer these videos as extra assistance.
        </Text>
        {onboardingVideos.slice(0, 3).map(({ url, title, displayDuration }, position) => (
          <Box key={url} flexDirection="row" alignItems="center" gap={12} height={38}>
            <Icon name={position === 0 ? 'currently-playing' : 'play-video'} size={16} />
            <Text flex={1} numberOfLines={1}>
              {title}
            </Text>
            <Text variant="num-reg-15" color="soft-tect">
              {toDurationText(displayDuration)}
            </Text>
          </Box>
        ))}
      </Box>
    </>
  )
}
