import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { StyleSheet, View } from 'react-native'

import type { Article } from '@/api/types/content'
import { Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { themeColors } from '@/components/theme/palette'
import { Image } from '@/components/ui-kit/image/Image'
import { Text } from '@/components/ui-kit/text/Text'
import { logEvent } from '@/services/analytics'
import { truncateText } from '@/services/vocabulary'

import { cardFrame } from './cardFrame'
import { ClockIcon } from './ClockIcon'

dayjs.extend(relativeTime)

export function FeedCard({ feed }: { feed: Article }) {
  const navigation = useNavigation()
  const { id, title, content } = feed

  const openArticle = () => {
    if (!feed.is_zevezerid || Array.isArray(content)) {
      navigation.navigate('App', {
        screen: 'AppStack',
        params: { screen: 'SingleFeed', params: { id } },
      })
      return
    }

    logEvent('open_article', { origin_screen_name: 'Feeds', article_title: title })
    const uri = ('url' in content && content.url) || ''
    navigation.navigate('App', {
      screen: 'AppStack',
      params: {
        screen: 'ExternalLinks',
        params: {
          uri,
          type: 'Feeds',
          canShare: uri !== '',
          prevScreen: 'FeedScreen',
          title,
          id: String(id),
        },
      },
    })
  }

  return (
    <Touchable style={styles.card} onPress={openArticle}>
      <View style={styles.top}>
        <Image
          imageUri={{ uri: feed.background_image }}
          containerStyle={styles.picture}
          borderRadius={0}
          borderTopLeftRadius={12}
        />
        <View style={styles.words}>
          <Text type="num-15-reg" variant="black">
            {title}
          </Text>
          <Text type="reg-15-soft" variant="soft-tect" style={styles.small}>
            {truncateText(feed.excerpt, 40)}
          </Text>
        </View>
      </View>
      <View style={styles.foot}>
        <Text type="reg-15-soft" variant="primary" style={[styles.small, styles.tag]}>
          {feed.tag}
        </Text>
        <ClockIcon width={19} height={19} iconColor={themeColors.light.softText} />
        <Text type="reg-15-soft" variant="soft-tect" style={styles.small}>
          {feed.created_at && dayjs(feed.created_at).startOf('day').fromNow()}
        </Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: { ...cardFrame, paddingBottom: getComputedHeight(20) },
  top: { flexDirection: 'row', gap: getComputedWidth(20) },
  picture: {
    width: 110,
    height: 110,
    borderTopLeftRadius: 12,
    // Until the picture is there.
    backgroundColor: themeColors.light.offWhite,
  },
  words: {
    flex: 1,
    gap: 5,
    marginTop: getComputedHeight(19),
    marginRight: getComputedWidth(20),
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: getComputedHeight(20),
    marginHorizontal: getComputedWidth(20),
  },
  tag: { flex: 1 },
  small: { fontSize: getComputedWidth(13) },
})
