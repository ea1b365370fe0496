import { useNavigation } from '@react-navigation/native'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { SvgXml } from 'react-native-svg'

import { Header } from '@/components/header-bar/Header'
import { CurvedBackground } from '@/components/paginator/CurvedBackground'
import { Box, Divider, Text, type TextProps } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { getComputedHeight } from '@/components/theme'
import { colors, shadows } from '@/components/theme/tokens'
import { Gradient } from '@/platform/gradient'
import { RemoteImage } from '@/platform/remoteImage'

type Props = {
  picture: ComponentProps<typeof RemoteImage>['source']
  /** Behind a picture that has no ground of its own. */
  ground?: string
  title: string
  text?: ReactNode
  textVariant?: TextProps['variant']
  /** Puts a button for them opposite the way back. */
  onOptions?: () => void
  /** Between the card and the foot. */
  below?: ReactNode
  footer: ReactNode
  /** The lower part of the card: it scrolls by itself. */
  children: ReactNode
}

/** The first page of a wizard: a card that explains it, over the blurred picture of its subject. */
export function LandingPage({
  picture,
  ground,
  title,
  text,
  textVariant,
  onOptions,
  below,
  footer,
  children,
}: Props) {
  const navigation = useNavigation()

  return (
    <Box flex={1} bg="neutral-grey">
      <Box style={[styles.backdrop, { backgroundColor: ground }]}>
        <RemoteImage source={picture} blurRadius={10} style={styles.blurred} />
        <Gradient
          colors={[`${colors['neutral-grey']}00`, colors['neutral-grey']]}
          style={StyleSheet.absoluteFill}
        />
      </Box>
      <Screen
        backgroundColor="transparent"
        style={styles.page}
        header={
          <Header
            leftItem="dark-back"
            onLeftPress={navigation.goBack}
            rightItem={onOptions && 'dark-square-arrow'}
            onRightPress={onOptions}
          />
        }
        footer={<Box p="m">{footer}</Box>}
      >
        <Box style={styles.card}>
          <Box style={styles.dome}>
            <SvgXml xml={CurvedBackground} color={colors.offWhiteWhite} />
            <Box style={[styles.emblem, { backgroundColor: ground }]}>
              <RemoteImage source={picture} style={ground ? styles.drawing : styles.photo} />
            </Box>
          </Box>
          <Text role="heading" variant="num-reg-16" fontWeight="600" textAlign="center">
            {title}
          </Text>
          {text && (
            <Text variant={textVariant} color="soft-tect" textAlign="center" mt={4}>
              {text}
            </Text>
          )}
          <Divider mt="m" />
          {children}
        </Box>
        {below}
      </Screen>
    </Box>
  )
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', left: 0, right: 0, height: 350, overflow: 'hidden' },
  // Its edges fade where they are blurred.
  blurred: { position: 'absolute', inset: -24 },
  page: { justifyContent: 'flex-end', paddingHorizontal: 16, paddingTop: 38 },
  card: {
    flexShrink: 1,
    maxHeight: getComputedHeight(540),
    paddingTop: 46,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.offWhiteWhite,
    boxShadow: shadows.card,
  },
  dome: { position: 'absolute', top: -38, left: 0, right: 0, alignItems: 'center' },
  emblem: {
    position: 'absolute',
    top: 10,
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 29,
    overflow: 'hidden',
  },
  photo: { width: 58, height: 58 },
  drawing: { width: 44, height: 44 },
})
