import type { ComponentProps } from 'react'

import { useToggle } from '@/services/useToggle'

import { NewExchangeRateModal } from './NewExchangeRateModal'
import { RatePill } from './RatePill'

type Props = { text: string } & Pick<
  ComponentProps<typeof NewExchangeRateModal>,
  'buyRate' | 'sellRate' | 'currency' | 'currencySymbol'
>

/** What a dollar costs, with the sheet that says why. */
export function ExplainedRate({ text, ...rates }: Props) {
  const [isOpen, { on, off }] = useToggle()

  return (
    <>
      <RatePill text={text} onShowRates={on} />
      <NewExchangeRateModal isVisible={isOpen} toggleVisibility={off} {...rates} />
    </>
  )
}
