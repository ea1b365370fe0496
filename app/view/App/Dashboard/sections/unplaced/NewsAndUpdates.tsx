/*
 * Fetches the news feed on mount and shows its entries as slides that open in the app's screen for
 * external links. The feeds slice holds both status and entries, and the section picks spinner,
 * retry, a short notice or the slider from the two together.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ActivityIndicator } from 'react-native'

import { Box, Text } from '@/components/primitives'
import { Retry } from '@/components/retry/Retry'
import { colors } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { formatDate } from '@/services/helpers/dates'
import { fetchFeedsDispatcher } from '@/store/feeds/unplaced'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { SectionTitle } from '@/view/App/Dashboard/sections/SectionTitle'

import { SliderComp } from './SliderComp'

export function NewsAndUpdates() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { requestStatus, feeds } = useAppSelector((state) => state.feeds)
  useEffect(() => {
    void dispatch(fetchFeedsDispatcher())
  }, [dispatch])

  // The paths helper returns the arguments of navigate as a list, hence the spread.
  const open = (uri: string, title: string) =>
    navigation.navigate(
      ...paths.signedIn({
        screen: 'ExternalLinks',
        params: { uri, title, canShare: true, type: 'feed', prevScreen: '' },
      }),
    )

  // The slider is ruled out only by a failure or an empty list, so entries from an earlier load
  // stay visible below the spinner during a new fetch. The notice waits for success, since an
  // empty list means nothing before that.
  return (
    <Box>
      <SectionTitle title="News & Updates" />
      {requestStatus === 'pending' && (
        <ActivityIndicator aria-label="Loading" color={colors.primary} />
      )}
      {requestStatus === 'failed' && (
        <Retry text="Failed to fetch News" onRetry={() => dispatch(fetchFeedsDispatcher())} />
      )}
      {requestStatus === 'success' && feeds.data.length === 0 && (
        <Text color="soft-tect">News & Updates coming soon..</Text>
      )}
      {requestStatus !== 'failed' && feeds.data.length > 0 && (
        <SliderComp
          data={feeds.data.map(({ title, url = '', v2Thumbnail, thumbnail, createdAt }) => ({
            title,
            subtitle: formatDate(createdAt, 'MMM D, YYYY').toUpperCase(),
            illustration: v2Thumbnail || thumbnail || '',
            // The title serves twice: as the heading passed to the link screen, and as the slide's
            // key in the list.
            onClick: () => open(url, title),
          }))}
        />
      )}
    </Box>
  )
}
