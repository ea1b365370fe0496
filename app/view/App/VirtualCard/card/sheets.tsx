import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Info } from '@/components/info/Info'
import { Divider, Text } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'

import { ActionItem } from './ActionItem'

type SheetProps = { sheet: ReturnType<typeof useSheetExit> }

type SecurityProps = SheetProps & {
  locked: boolean
  lockCard: () => void
  unLockCard: () => void
  deactivateCard: () => void
}

export const SecurityModal = ({
  sheet,
  locked,
  lockCard,
  unLockCard,
  deactivateCard,
}: SecurityProps) => (
  <DynamicModal type="content" headerText="Security" {...sheet.props}>
    {locked ? (
      <ActionItem
        title="Unlock this card"
        subtitle="Resume activities on this card"
        icon="unlock-primary"
        action={() => sheet.exit(unLockCard)}
      />
    ) : (
      <ActionItem
        title="Lock this card"
        subtitle="Pause activities on this card"
        icon="lock-primary"
        action={() => sheet.exit(lockCard)}
      />
    )}
    <Divider />
    <ActionItem
      title="Deactivate this card"
      subtitle="This action can’t be undone"
      icon="deactivate"
      action={() => sheet.exit(deactivateCard)}
    />
  </DynamicModal>
)

type DeactivateProps = SheetProps & { deactivateCard: () => void }

export const DeactivateModal = ({ sheet, deactivateCard }: DeactivateProps) => (
  <DynamicModal
    type="content"
    headerText="Deactivate Card?"
    buttons={[
      { preset: 'secondary', text: 'No, cancel', onPress: sheet.close },
      {
        preset: 'danger',
        text: 'Yes, deactivate card',
        onPress: () => sheet.exit(deactivateCard),
      },
    ]}
    {...sheet.props}
  >
    <Text color="soft-tect" textAlign="center">
      If you deactivate card, your card’s balance will be transferred to your wallet. This action
      cannot be undone. Are you sure you want to continue?
    </Text>
  </DynamicModal>
)

type FundProps = SheetProps & {
  fund: () => void
  autoFund: () => void
  autoFundEnabled: boolean
}

export const FundModal = ({ sheet, fund, autoFund, autoFundEnabled }: FundProps) => (
  <DynamicModal type="halfScreen" headerText="Fund card" {...sheet.props}>
    <Info text="Note that funds transferred to the card takes about 24 hrs to reflect." />
    <ActionItem
      title="One-time funding"
      subtitle="Fund card only this time"
      icon="dollar-card-light"
      action={() => sheet.exit(fund)}
    />
    <Divider />
    <ActionItem
      title="Auto-fund"
      subtitle="Keep your card active by setting up recurring funding"
      icon="list2"
      autoFund={autoFundEnabled}
      action={() => sheet.exit(autoFund)}
    />
  </DynamicModal>
)
