import { useNavigation } from '@react-navigation/native'

import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Box, Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { paths } from '@/navigation/paths'

type Props = {
  sheet: ReturnType<typeof useSheetExit>
  warning: { header: string; title: string; subText?: string; continueText: string }
  onContinue: () => void
}

/** What the user should know before a plan is created. */
export function PlanCreationWarningModal({ sheet, warning, onContinue }: Props) {
  const navigation = useNavigation()

  return (
    <DynamicModal type="content" headerText={warning.header} {...sheet.props}>
      <Text variant="body-17-regular" textAlign="center">
        {warning.title}
      </Text>
      {warning.subText && (
        <Text color="soft-tect" textAlign="center" mt="s">
          {warning.subText}
        </Text>
      )}
      <Box gap={12} mt="l">
        <Button text={warning.continueText} onPress={() => sheet.exit(onContinue)} />
        <Button
          text="No, Cancel"
          preset="secondary"
          onPress={() => sheet.exit(() => navigation.navigate(...paths.plansTab))}
        />
      </Box>
    </DynamicModal>
  )
}
