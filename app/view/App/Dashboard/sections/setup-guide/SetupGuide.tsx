import { useNavigation } from '@react-navigation/native'

import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Icon } from '@/components/icons'
import { OptionRow } from '@/components/option-row/OptionRow'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import { AnimatedProgressBar } from '@/components/progress-bar/AnimatedProgressBar'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { textVariants } from '@/components/theme/tokens'
import { paths } from '@/navigation/paths'
import { logEvent } from '@/services/analytics'

import { type SetupStep, useSetupGuide } from './useSetupGuide'

type Props = { sheet: ReturnType<typeof useSheetExit> }

export function SetupGuide({ sheet }: Props) {
  const navigation = useNavigation()
  const { steps, completedPercent } = useSetupGuide()

  const openSeries = () =>
    sheet.exit(() => {
      navigation.navigate(...paths.signedIn({ screen: 'OnboardingSeries' }))
      logEvent('open_onboarding_series')
    })

  return (
    <DynamicModal
      {...sheet.props}
      type="fixedHeight"
      height="90%"
      headerText="Setup Guide"
      headerTextStyle={textVariants['header-h1-24-bold']}
      showVerticalScrollIndicator={false}
    >
      <Text color="soft-tect" mb="s">
        {completedPercent} completed
      </Text>
      <AnimatedProgressBar
        progressStartPoint="0%"
        progressEndPoint={completedPercent}
        containerWidth="100%"
      />
      {/* The bar keeps more room below it than a list needs. */}
      <Box mt={-16}>
        {steps.map((step) => (
          <SetupItem
            key={step.title}
            {...step}
            onPress={() => sheet.exit(() => navigation.navigate(...step.target))}
          />
        ))}
      </Box>
      <Divider mt={25} />
      <Box mb={100}>
        <OptionRow
          iconName="play"
          name="Kova Onboarding Series"
          description="Watch our onboarding videos to get started"
          onPress={openSeries}
        />
      </Box>
    </DynamicModal>
  )
}

type ItemProps = Pick<SetupStep, 'title' | 'subtitle' | 'isCompleted'> & { onPress: () => void }

const SetupItem = ({ title, subtitle, isCompleted, onPress }: ItemProps) => (
  <Touchable
    aria-label={isCompleted ? `${title}, completed` : undefined}
    disabled={isCompleted}
    style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 15 }}
    onPress={onPress}
  >
    <Icon name={isCompleted ? 'check' : 'clock-light'} size={24} />
    <Box flex={1} ml={18.6} mr="m">
      <Text variant="body-17-regular" color={isCompleted ? 'soft-tect' : 'black'}>
        {title}
      </Text>
      {subtitle !== '' && <Text color="soft-tect">{subtitle}</Text>}
    </Box>
    {!isCompleted && <Icon name="arrow-right" width={8} height={14} />}
  </Touchable>
)
