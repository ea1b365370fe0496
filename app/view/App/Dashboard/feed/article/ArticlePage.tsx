import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'

import type { Article, RichNode } from '@/api/types/content'
import { Footer } from '@/components/footer/Footer'
import { ShareIcon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { getComputedHeight, getComputedWidth, screenHeight } from '@/components/theme'
import { colors, shadows } from '@/components/theme/tokens'
import { Gradient } from '@/platform/gradient'
import { RemoteImage } from '@/platform/remoteImage'

import { FeedView } from './FeedView'
import { shareArticle } from './shareArticle'

dayjs.extend(advancedFormat)

type Props = { article: Article; onScroll: ScrollViewProps['onScroll'] }

export const ArticlePage = ({ article, onScroll }: Props) => (
  <>
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={400}
      onScroll={onScroll}
      style={styles.page}
    >
      <RemoteImage source={{ uri: article.background_image }} style={styles.cover} />
      {/* It leaves with the picture. Over the text, the button's own disc is enough. */}
      <Gradient colors={['rgba(0, 0, 0, 0.35)', 'transparent']} style={styles.shade} />
      <Box mx={20}>
        <Text role="heading" style={styles.title}>
          {article.title}
        </Text>
        <Box flexDirection="row" justifyContent="space-between">
          <Text color="primary">{article.tag}</Text>
          {article.created_at && (
            <Text color="soft-tect">posted {dayjs(article.created_at).format('Do MMM, YYYY')}</Text>
          )}
        </Box>
        <FeedView content={article.content as RichNode | RichNode[]} />
      </Box>
      {/* The last line ends above the share button. */}
      <Footer height={128} />
    </ScrollView>
    <Touchable aria-label="Share" style={styles.share} onPress={() => void shareArticle(article)}>
      <ShareIcon width={24} height={24} />
    </Touchable>
  </>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { height: getComputedHeight((screenHeight * 451) / 1206), marginBottom: 32 },
  title: {
    marginBottom: getComputedWidth(15),
    fontFamily: 'TomatoGrotesk-Regular',
    fontWeight: '500',
    fontSize: getComputedWidth(20),
  },
  shade: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: getComputedHeight(111),
  },
  share: {
    position: 'absolute',
    right: getComputedWidth(20),
    bottom: getComputedHeight(44),
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.teal001,
    boxShadow: shadows.raised,
  },
})
