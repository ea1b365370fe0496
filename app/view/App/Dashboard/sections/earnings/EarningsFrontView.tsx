import { currencies } from '@/api/money/supported'
import { formatCurrencyAverage } from '@/components/money-format/money'
import { Box } from '@/components/primitives'
import { UserPicture } from '@/view/App/Dashboard/UserPicture'

import { Figure, FigureRow, fitFigures } from './figures'

type Props = {
  isLoading: boolean
  /** In dollars. */
  earning?: number
  /** Missing while the user hides it, or has no currency of their own. */
  local?: { currency: string; earning: number }
  /** In percent. Missing while the user hides it. */
  increase?: number
}

/** What the user has earned. */
export function EarningsFrontView({ isLoading, earning, local, increase }: Props) {
  const format = (currency: string, amount?: number) =>
    formatCurrencyAverage(currency, isLoading ? NaN : amount)

  const earningText = format('USD', earning)
  const localText = local && format(local.currency, local.earning)
  const increaseText = increase === undefined || isLoading ? '...' : `${increase.toFixed(2)}%`
  const hasWideSymbol = local && (currencies[local.currency]?.symbol ?? '').length > 1
  const size = fitFigures(hasWideSymbol ? 25 : 32, localText ?? '', increaseText)

  return (
    <>
      <UserPicture
        size={40}
        alignSelf="center"
        bg="offWhite0003"
        borderWidth={1}
        borderColor="offWhite0003"
        mt="m"
        mb={12}
      />
      <Figure value={earningText} label="YOUR EARNING" size={fitFigures(48, earningText)} />
      {(local || increase !== undefined) && (
        <Box mt="m">
          <FigureRow height={100}>
            {local && localText && (
              <Figure value={localText} label={`EARNING IN ${local.currency}`} size={size} />
            )}
            {increase !== undefined && <Figure value={increaseText} label="INCREASE" size={size} />}
          </FigureRow>
        </Box>
      )}
    </>
  )
}
