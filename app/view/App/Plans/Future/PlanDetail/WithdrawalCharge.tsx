import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { AppConstants } from '@/services/config'

type Props = { sheet: ReturnType<typeof useSheetExit>; onAccept: () => void }

/** Tells what it costs to take money out early. */
export const WithdrawalCharge = ({ sheet, onAccept }: Props) => (
  <DynamicModal
    type="content"
    headerText="Withdrawal Charge"
    animationInDuration={600}
    animationOutDuration={600}
    buttons={[{ text: 'Accept & Continue', onPress: () => sheet.exit(onAccept) }]}
    {...sheet.props}
  >
    <Text color="soft-tect" textAlign="center" mt="s">
      Withdrawing from your plan before it&apos;s maturity comes with a{' '}
      {AppConstants.EARLY_WITHDRAWAL_CHARGE}% charge.
    </Text>
    <Text color="soft-tect" textAlign="center" my="m">
      We charge this fee to help you with financial discipline.
    </Text>
  </DynamicModal>
)
