import dayjs from 'dayjs'
import { useRef, useState } from 'react'

import { useChallengeMonths } from '@/api/challenges'
import type { ChallengeBreakdownPeriod, UserPlan } from '@/api/types/plans'
import { Button } from '@/components/buttons/Button'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { Loaded } from '@/components/page/Loaded'
import { Box, Text, Touchable } from '@/components/primitives'
import { useTheme } from '@/components/theme/palette'
import { colors } from '@/components/theme/tokens'
import { monthTrees } from '@/services/vocabulary'

type Props = {
  /** That of the challenge. */
  plan: UserPlan
  isModalVisible: boolean
  onClose: () => void
  /** Takes the sum of the chosen months, and the months, once the sheet has left. */
  onFundingPeriodSelect: (total: string, periods: ChallengeBreakdownPeriod[]) => void
}

/** The months of the challenge that can be paid: those that have begun and are still open. */
export function FundingPeriod({ plan, isModalVisible, onClose, onFundingPeriodSelect }: Props) {
  const { data: months = [], ...query } = useChallengeMonths(plan.name, isModalVisible)
  const [chosen, setChosen] = useState<number[]>([])
  const handOn = useRef<() => void>(undefined)
  const currentMonth = dayjs().month() + 1

  const isOpen = ({ period, netFunded }: ChallengeBreakdownPeriod) =>
    period <= currentMonth && !(Number(netFunded) > 0)
  // By number, so that a month paid meanwhile is neither counted nor paid again.
  const selection = chosen.flatMap((number) =>
    months.filter((row) => row.period === number && isOpen(row)),
  )
  const total = selection.reduce((sum, { amount }) => sum + Number(amount), 0)

  return (
    <DynamicModal
      type="content"
      headerText="Add Money To Goal"
      isModalOpen={isModalVisible}
      toggleModalVisibility={onClose}
      onDismiss={() => {
        handOn.current?.()
        handOn.current = undefined
      }}
    >
      <Box mb={20}>
        <Loaded isLive queries={[query]} failure="We couldn't fetch the months">
          <Box flexDirection="row" flexWrap="wrap" mx={-4}>
            {months.map((row) => (
              <Box key={row.period} width="33.33%" p={4}>
                <MonthChip
                  text={`${monthTrees[row.period - 1]}-$${row.amount}`}
                  isChosen={selection.includes(row)}
                  isDisabled={!isOpen(row)}
                  onPress={() =>
                    setChosen(
                      selection.includes(row)
                        ? chosen.filter((number) => number !== row.period)
                        : [...chosen, row.period],
                    )
                  }
                />
              </Box>
            ))}
          </Box>
        </Loaded>
      </Box>
      <Button
        text={`Add ${total ? `$${total}` : ''}`}
        disabled={!total || query.isFetching || query.isError}
        onPress={() => {
          handOn.current = () => onFundingPeriodSelect(String(total), selection)
          onClose()
        }}
      />
    </DynamicModal>
  )
}

type ChipProps = { text: string; isChosen: boolean; isDisabled: boolean; onPress: () => void }

function MonthChip({ text, isChosen, isDisabled, onPress }: ChipProps) {
  const { theme } = useTheme()
  const [ground, color] = isDisabled
    ? ['rgba(147, 201, 206, 0.5)', theme.primarySurface]
    : isChosen
      ? [theme.primaryColor, theme.primarySurface]
      : [theme.grey05, colors['neutral-dark-mode']]

  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      disabled={isDisabled}
      style={{
        height: 48,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 8,
        // Or those that can be chosen would look less so than the others.
        borderWidth: isChosen || isDisabled ? 0 : 1,
        borderColor: colors.offWhiteLight,
        backgroundColor: ground,
      }}
      onPress={onPress}
    >
      <Text fontWeight="700" numberOfLines={1} style={{ color }}>
        {text}
      </Text>
    </Touchable>
  )
}
