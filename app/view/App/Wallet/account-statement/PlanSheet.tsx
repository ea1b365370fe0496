import type { UserPlan } from '@/api/types/plans'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Divider } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import { Checkbox } from '@/components/ui-kit/checkbox/Checkbox'

import { hasPlans, type PlanSelection } from './statement-query'

type Props = {
  isOpen: boolean
  onClose: () => void
  plans: UserPlan[]
  selection: PlanSelection
  onChange: (selection: PlanSelection) => void
}

export function PlanSheet({ isOpen, onClose, plans, selection, onChange }: Props) {
  const chosen = selection === 'all' ? [] : selection

  return (
    <DynamicModal
      headerText="Select Plans"
      isModalOpen={isOpen}
      toggleModalVisibility={onClose}
      buttons={[
        {
          text: `Select (${selection === 'all' ? 'All' : selection.length}) plans`,
          disabled: !hasPlans(selection),
          onPress: onClose,
        },
      ]}
    >
      <ListRow
        name="All plans"
        selected={selection === 'all'}
        onPress={() => onChange(selection === 'all' ? [] : 'all')}
      />
      {plans.map(({ id, name }) => (
        <ListRow
          key={id}
          name={name}
          selected={chosen.includes(id)}
          onPress={() =>
            onChange(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id])
          }
        />
      ))}
    </DynamicModal>
  )
}

type RowProps = { name: string; selected: boolean; onPress: () => void }

const ListRow = ({ name, selected, onPress }: RowProps) => (
  <>
    <Checkbox
      checked={selected}
      checkboxStyle={{ borderRadius: 3, borderColor: colors.primary }}
      containerStyle={{ paddingVertical: 14 }}
      onPress={onPress}
    >
      {name}
    </Checkbox>
    <Divider />
  </>
)
