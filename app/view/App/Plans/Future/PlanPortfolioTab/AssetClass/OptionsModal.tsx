import { StackActions, useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useDisplayMessage } from '@/api/queries/messages'
import { useUser } from '@/api/queries/user'
import type { AssetClassInfo } from '@/api/types/plans'
import { Button } from '@/components/buttons/Button'
import { Icon } from '@/components/icons'
import { Box, Circle, Divider, Text, Touchable } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { paths } from '@/navigation/paths'
import { RemoteImage } from '@/platform/remoteImage'
import { share } from '@/platform/share'
import { Sheet } from '@/platform/sheet'
import { EnvConfig } from '@/services/config'

type Props = { asset: AssetClassInfo; sheet: ReturnType<typeof useSheetExit> }

/** What else one can do with a class of assets: give a plan of it to somebody, or tell friends. */
export function OptionsModal({ asset, sheet }: Props) {
  const navigation = useNavigation()
  const insets = useSafeAreaInsets()
  const { user } = useUser()
  const { displayError } = useDisplayMessage()
  const code = user?.account.referral.code

  const openGift = () =>
    navigation.dispatch(
      // Over the wizard, to which the way back then leads.
      StackActions.push(
        ...paths.signedIn({
          screen: 'GiftPlanStack',
          params: {
            screen: 'GiftPlan',
            params: {
              planName: 'Gift a plan',
              image: require('@/assets/images/gift.png'),
              id: '1',
              assetData: asset,
            },
          },
        }),
      ),
    )

  const handleShare = async () => {
    try {
      await share.shareText({
        title: 'Build your future with Kova',
        message: `I just created a ${asset.longName} plan with Kovafund! Sign up with my link to join me on this journey - ${EnvConfig.WEBSITE_BASE_URL}/ref/${code}`,
      })
    } catch (error) {
      if ((error as Error).message !== 'User did not share') {
        displayError('Error', 'Something went wrong here')
      }
    }
    sheet.close()
  }

  return (
    <Sheet
      aria-label="Options"
      visible={sheet.isOpen}
      onBack={sheet.close}
      onBackdrop={sheet.close}
      onHidden={sheet.props.onDismiss}
    >
      <Box
        gap="m"
        px={20}
        pt={32}
        pb={Math.max(16, insets.bottom)}
        bg="white"
        borderTopLeftRadius={15}
        borderTopRightRadius={15}
      >
        <Item
          title="Gift this plan"
          description="You can also gift this plan out to a friend or loved one. They don’t have to be on Kova. "
          onPress={() => sheet.exit(openGift)}
        >
          <Circle size={48} bg="offWhite0003" overflow="hidden">
            <RemoteImage source={{ uri: asset.iconUrl }} style={{ width: 48, height: 48 }} />
          </Circle>
          <Box position="absolute" right={-2} bottom={0}>
            <Icon name="heart" size={16} />
          </Box>
        </Item>
        {code ? (
          <>
            <Divider />
            <Item
              title="Share this plan"
              description="Share this plan with others and invite them to invest with Kova. "
              onPress={handleShare}
            >
              <RemoteImage
                source={require('@/assets/images/curved-arrow-right.png')}
                style={{ width: 48, height: 48 }}
              />
            </Item>
          </>
        ) : null}
        <Button
          text="No thanks"
          preset="secondary"
          style={{ marginTop: 8 }}
          onPress={sheet.close}
        />
      </Box>
    </Sheet>
  )
}

type ItemProps = { title: string; description: string; onPress: () => void; children: ReactNode }

const Item = ({ title, description, onPress, children }: ItemProps) => (
  <Touchable style={{ flexDirection: 'row', gap: 16 }} onPress={() => onPress()}>
    <Box width={48} height={48}>
      {children}
    </Box>
    <Box flexShrink={1}>
      <Text variant="num-reg-15">{title}</Text>
      <Text variant="num-reg-15" fontSize={13} fontStyle="italic" color="soft-tect" mt={4}>
        {description}
      </Text>
    </Box>
  </Touchable>
)
