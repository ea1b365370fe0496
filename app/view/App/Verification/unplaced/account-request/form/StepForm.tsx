import { yupResolver } from '@hookform/resolvers/yup'
import type { ReactNode } from 'react'
import { type Control, useForm } from 'react-hook-form'
import { object, type ObjectSchema, type StringSchema } from 'yup'

import type { AccountAnswers } from '@/api/types/identity'
import { Button } from '@/components/buttons/Button'
import { Box } from '@/components/primitives'
import {
  useLastAnswers,
  useSaveDocumentLocally,
} from '@/view/App/Verification/unplaced/account-request/draft'
import { StepContainer } from '@/view/App/Verification/unplaced/account-request/id-steps/StepContainer'

export type StepControl = Control<Partial<AccountAnswers>>

type Props = {
  step: number
  title: string
  /** Of the answers that this step asks for. */
  rules: Partial<Record<keyof AccountAnswers, StringSchema>>
  /** Where others than those of the last request, or else the saved ones, come first. */
  startingValues?: Partial<AccountAnswers>
  onContinue: (answers: Partial<AccountAnswers>) => void
  children: (control: StepControl) => ReactNode
}

/** A step of questions. Its answers are saved before the next one. */
export function StepForm({ step, title, rules, startingValues, onContinue, children }: Props) {
  const last = useLastAnswers()
  const { requestDetails, saveDocument } = useSaveDocumentLocally()
  const names = Object.keys(rules) as (keyof AccountAnswers)[]
  const { control, formState, handleSubmit } = useForm<Partial<AccountAnswers>>({
    resolver: yupResolver(object(rules) as ObjectSchema<Partial<AccountAnswers>>),
    defaultValues: Object.fromEntries(
      names.map((name) => [name, startingValues?.[name] ?? (last[name] || requestDetails[name])]),
    ),
    mode: 'all',
  })

  return (
    <StepContainer
      step={step}
      title={title}
      button={
        <Button
          text="Continue"
          // Not before the first try: leaving a field by this very press must not block it.
          disabled={formState.isSubmitted && Object.keys(formState.errors).length > 0}
          onPress={handleSubmit((answers) => {
            saveDocument(answers)
            onContinue(answers)
          })}
        />
      }
    >
      <Box gap={20}>{children(control)}</Box>
    </StepContainer>
  )
}
