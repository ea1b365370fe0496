import { useNavigation } from '@react-navigation/native'
import { memo, type ReactNode } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'

import type { RichNode, RichText } from '@/api/types/content'
import { Box, Text } from '@/components/primitives'
import { getComputedHeight, getComputedWidth, screenWidth } from '@/components/theme'
import { colors, faces } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { RemoteImage } from '@/platform/remoteImage'

type Props = { content?: RichNode | RichNode[] }

/** The text of an article. */
export const FeedView = memo(function FeedView({ content = [] }: Props) {
  return <Box mt={getComputedHeight(29)}>{[content].flat().map(drawNode)}</Box>
})

function drawNode(node: RichNode, key: number): ReactNode {
  // Some texts have a type as well.
  if ('text' in node) {
    return node.type === 'blockquote' ? (
      <Quote key={key}>{node.text}</Quote>
    ) : (
      <Text key={key} style={marksOf(node)}>
        {node.text}
      </Text>
    )
  }

  const children = node.children?.map(isList(node) ? drawEntry : drawNode) ?? []
  switch (node.type) {
    case 'image':
      return (
        <RemoteImage
          key={key}
          source={{ uri: node.url }}
          resizeMode="stretch"
          style={styles.picture}
        />
      )
    case 'blockquote':
      return <Quote key={key}>{children}</Quote>
    case 'link':
      return (
        <Link key={key} href={node.href}>
          {children}
        </Link>
      )
    case 'unorderedList':
      return <List key={key} entries={children} mark={() => '•  '} />
    case 'orderedList':
      return <List key={key} entries={children} mark={(position) => `${position}.  `} />
    case 'paragraph':
    case 'alignLeft':
    case 'alignCenter':
    case 'alignRight':
      return (
        <Text key={key} style={[styles.body, styles[node.type]]}>
          {children}
        </Text>
      )
    default:
      return children
  }
}

const isList = (node: RichNode) =>
  !('text' in node) && ['unorderedList', 'orderedList'].includes(node.type)

/** Lists are runs of text: one within an entry needs a line of its own, and so does what follows it. */
function drawEntry(entry: RichNode, key: number) {
  if ('text' in entry || isList(entry)) return drawNode(entry, key)
  const children = entry.children?.flatMap((child, index, siblings) => {
    const previous = siblings[index - 1]
    return previous && (isList(previous) || isList(child)) ? [{ text: '\n' }, child] : child
  })
  return drawNode({ ...entry, children }, key)
}

/** The later ones win: a text is either underlined or struck through. */
const marksOf = ({ italic, bold, strikethrough, underline }: RichText): TextStyle[] => [
  styles.body,
  italic ? styles.italic : {},
  bold ? styles.bold : {},
  strikethrough ? styles.strikethrough : {},
  underline ? styles.underline : {},
]

const Quote = ({ children }: { children: ReactNode }) => (
  <Text style={styles.quote}>
    <Text style={styles.quoteMark}>“</Text>
    {children}
  </Text>
)

function Link({ href, children }: { href?: string; children: ReactNode }) {
  const navigation = useNavigation()

  const open = (uri: string) =>
    navigation.navigate(
      ...paths.signedIn({
        screen: 'ExternalLinks',
        params: { uri, type: 'feed', prevScreen: 'SingleFeed' },
      }),
    )

  return (
    <Text style={styles.link} onPress={href ? () => open(href) : undefined}>
      {children}
    </Text>
  )
}

type ListProps = { entries: ReactNode[]; mark: (position: number) => string }

const List = ({ entries, mark }: ListProps) => (
  <Text style={styles.body}>
    {entries.map((entry, index) => [mark(index + 1), entry, index < entries.length - 1 && '\n'])}
  </Text>
)

const styles = StyleSheet.create({
  // An empty paragraph keeps the height of its line.
  body: { minHeight: 22 },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  strikethrough: { textDecorationLine: 'line-through' },
  link: { color: colors.teal001, textDecorationLine: 'underline' },
  picture: { width: screenWidth - 40, height: 200, alignSelf: 'center', borderRadius: 12 },
  quote: {
    paddingLeft: 20,
    fontFamily: faces.display[400],
    fontSize: getComputedWidth(18),
  },
  quoteMark: {
    fontFamily: faces.display[600],
    fontSize: getComputedWidth(48),
    color: colors.teal003,
  },
  paragraph: {},
  alignLeft: { textAlign: 'left' },
  alignCenter: { textAlign: 'center', alignSelf: 'center' },
  alignRight: { textAlign: 'right' },
})
