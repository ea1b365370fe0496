import type { ComponentProps } from 'react'

import type { GoalStep } from '@/api/types/plans'
import { WizardStep } from '@/components/wizard-step/WizardStep'

type Props = Omit<ComponentProps<typeof WizardStep>, 'header' | 'title' | 'page' | 'total'> & {
  step?: GoalStep
}

/** A question of the goal wizard, in the words that its list of steps gives it. */
export const GoalStepPage = ({ step, ...props }: Props) => (
  <WizardStep
    header={step?.header}
    title={step?.title}
    page={step?.question?.page ?? 0}
    total={step?.question?.total ?? 1}
    {...props}
  />
)
