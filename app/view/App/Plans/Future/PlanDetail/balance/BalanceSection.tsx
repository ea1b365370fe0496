import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect } from 'react'

import { useHiddenAmount } from '@/api/app-hooks/useHiddenAmount'
import type { UserPlan } from '@/api/types/plans'
import { Button } from '@/components/buttons/Button'
import { Icon, type IconName } from '@/components/icons'
import { Box, Text } from '@/components/primitives'
import { colors } from '@/components/theme/tokens'
import type { WalletStackParams } from '@/navigation/params'
import { paths } from '@/navigation/paths'
import { logEvent } from '@/services/analytics'
import { useBalanceVisibility } from '@/services/settings-store'
import { useToggle } from '@/services/useToggle'
import { plansReturnsNotice } from '@/services/vocabulary'
import { FundingPeriod } from '@/view/App/Transfers/payday/FundingPeriod'

import { GoalProgress } from './GoalProgress'
import { MaturedPlansView } from './MaturedPlansView'

type Props = {
  plan: UserPlan
  /** The balance in the user's own currency. */
  localBalance?: string
  /** Without it no money can be taken out. */
  onWithdraw?: () => void
}

/** What a plan holds and has earned, and how to put money in or take it out. */
export function BalanceSection({ plan, localBalance, onWithdraw }: Props) {
  const navigation = useNavigation()
  const [isPickingMonths, monthPicker] = useToggle()
  const isVisible = useBalanceVisibility()
  const balance = useHiddenAmount(plan.currentBalance)
  const capitalGains = Number(plan.capitalGains) || 0
  const gains = useHiddenAmount(capitalGains)
  const notice = plansReturnsNotice[plan.planType.toLowerCase()]
  const isChallenge = plan.type === 'savings'
  const hasGoal =
    plan.type !== 'build-wealth' && Boolean(plan.category) && plan.category !== 'asset-class'

  useEffect(() => {
    if (plan.isClosed) {
      logEvent('plan_mature', {
        plan_id: plan.id,
        plan_type: plan.planType,
        plan_name: plan.name,
      })
    }
  }, [plan])

  const fund = (payment?: Pick<WalletStackParams['SendToPlan'], 'amount' | 'fundingPeriods'>) =>
    navigation.navigate(...paths.wallet({ screen: 'SendToPlan', params: { plan, ...payment } }))

  return (
    <>
      <Box alignItems="center" px="m" pt="l" opacity={plan.isClosed ? 0.4 : 1}>
        <Text color="soft-tect">Plan Balance</Text>
        <Text variant="header-display-32-reg">{balance}</Text>
        {localBalance && isVisible && (
          <Text variant="body-13-regular" color="soft-tect">
            ~ {localBalance}
          </Text>
        )}
        <Box flexDirection="row" alignItems="center" gap={8} mt={12}>
          <Text color="soft-tect">Gains</Text>
          <Change value={capitalGains}>{gains}</Change>
          <Box width={4} height={4} borderRadius={2} bg="offWhite0004" />
          <Change value={Number(plan.returnPercent)}>
            {(Number(plan.returnPercent) || 0).toFixed(2)}%
          </Change>
        </Box>
        {hasGoal && <GoalProgress plan={plan} />}
        {notice && !plan.isClosed && (
          <Box px={12} py={5} mt="m" bg="grey1" borderRadius="xl">
            <Text variant="body-13-regular" color="soft-tect">
              {notice}
            </Text>
          </Box>
        )}
        {!plan.isClosed && (
          <Box flexDirection="row" alignSelf="stretch" gap={12} mt={20} mb="l">
            <Action
              preset="primary"
              icon="plus-white"
              text="Add Money"
              onPress={() => (isChallenge ? monthPicker.on() : fund())}
            />
            {onWithdraw && (
              <Action
                preset="secondary"
                icon="withdraw-dark"
                text="Withdraw"
                onPress={onWithdraw}
              />
            )}
          </Box>
        )}
      </Box>
      {plan.isClosed && <MaturedPlansView plan={plan} />}
      {isChallenge && (
        <FundingPeriod
          plan={plan}
          isModalVisible={isPickingMonths}
          onClose={monthPicker.off}
          onFundingPeriodSelect={(amount, fundingPeriods) => fund({ amount, fundingPeriods })}
        />
      )}
    </>
  )
}

type ChangeProps = { value: number; children: ReactNode }

const Change = ({ value, children }: ChangeProps) => (
  <Text variant="num-reg-16" color={value < 0 ? 'red' : 'green'}>
    {value < 0 ? '' : '+ '}
    {children}
  </Text>
)

type ActionProps = {
  preset: 'primary' | 'secondary'
  icon: IconName
  text: string
  onPress: () => void
}

const Action = ({ preset, icon, text, onPress }: ActionProps) => {
  const color = preset === 'primary' ? 'white' : 'teal001'
  return (
    <Button preset={preset} style={{ flex: 1, padding: 13 }} onPress={onPress}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Icon name={icon} size={20} color={colors[color]} />
        <Text variant="button-15-bold" color={color} numberOfLines={1}>
          {text}
        </Text>
      </Box>
    </Button>
  )
}
