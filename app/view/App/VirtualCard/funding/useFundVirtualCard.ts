import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { calculateProcessingFee } from '@/api/money/fees'
import { useGetVirtualCardFees, useVirtualCard } from '@/api/money/virtual-card/hooks'
import { useWalletQuery } from '@/api/queries/wallet'
import { formatAmount, formatCurrency } from '@/components/money-format/money'
import { round } from '@/components/money-format/round'
import type { ScreenProps, WalletStackParams } from '@/navigation/params'

import { useCardWithdrawal } from './useCardWithdrawal'

type Params = WalletStackParams['FundWithdrawVirtualCard']

/** Moves dollars between wallet and card, or only takes the amount for funding that repeats. */
export function useFundVirtualCard({ transactionType, autoFundParams }: Params) {
  const navigation =
    useNavigation<ScreenProps<WalletStackParams, 'FundWithdrawVirtualCard'>['navigation']>()
  const { virtualCardFees: config, ...feesQuery } = useGetVirtualCardFees()
  const { data: card, ...cardQuery } = useVirtualCard()
  const { wallet, ...walletQuery } = useWalletQuery()
  const { withdraw, isWithdrawing } = useCardWithdrawal()
  const [amount, setAmount] = useState(Number(autoFundParams?.amount ?? 0))
  // An emptied field keeps the message of what stood there.
  const [lastFilled, setLastFilled] = useState(amount)

  const isWithdrawal = transactionType === 'withdrawal'
  const cardBalance = Number(card?.balance ?? 0)
  const walletBalance = Number(wallet.balance)
  const maxCardBalance = config?.maximumBalance ?? 0

  const feeOf = (dollars: number) =>
    [config?.kovaFees, config?.providerFees].reduce(
      (sum, fees) =>
        sum +
        calculateProcessingFee(dollars, fees?.fundingFeeType ?? 'flat', fees?.fundingFeeValue),
      0,
    )

  const problemOf = (dollars: number) => {
    if (card?.balance === undefined) return 'The balance of your card is not known'
    if (isWithdrawal) return dollars > cardBalance ? 'Insufficient funds in card' : ''
    if (!autoFundParams && round(dollars + feeOf(dollars)) > walletBalance) {
      return 'Insufficient funds in wallet'
    }
    return round(cardBalance + dollars) > maxCardBalance
      ? "You can't fund more than the maximum card balance allowed"
      : ''
  }

  const onNext = () => {
    if (!card) return
    if (autoFundParams) {
      navigation.navigate('AutoFundVirtualCardDetails', { ...autoFundParams, amount })
    } else if (isWithdrawal) withdraw(card, amount)
    else {
      navigation.navigate('ConfirmAmountVirtualCard', {
        id: card.id,
        amount,
        processingFee: feeOf(amount),
      })
    }
  }

  const walletEnd = { title: 'Kova Wallet', description: formatCurrency('USD', walletBalance) }
  const cardEnd = {
    title: 'Your card',
    description: card?.balance === undefined ? '-' : formatCurrency('USD', cardBalance),
  }

  return {
    amount,
    setAmount: ({ dollarAmount }: { dollarAmount: number }) => {
      // In whole cents, so that what is confirmed is what is sent.
      const dollars = round(dollarAmount)
      setAmount(dollars)
      if (dollars > 0) setLastFilled(dollars)
    },
    error: lastFilled > 0 ? problemOf(lastFilled) : '',
    disabled: amount <= 0 || problemOf(amount) !== '',
    maxCardBalance,
    fundingFee: feeOf(amount),
    sourceToDestination: isWithdrawal
      ? { source: cardEnd, destination: walletEnd }
      : { source: walletEnd, destination: cardEnd },
    onNext,
    isWithdrawing,
    queries: [
      { query: feesQuery, failure: 'Failed to get card funding fee' },
      { query: cardQuery, failure: 'Failed to get virtual card details' },
      { query: walletQuery, failure: 'Failed to fetch wallet balance' },
    ],
    ...textsOf(
      isWithdrawal ? 'withdrawal' : autoFundParams ? 'autoFund' : 'funding',
      formatAmount(amount),
    ),
  }
}

function textsOf(mode: 'withdrawal' | 'autoFund' | 'funding', amount: string) {
  switch (mode) {
    case 'withdrawal':
      return { headerText: 'Withdraw to wallet', buttonText: `Withdraw $${amount}` }
    case 'autoFund':
      return { headerText: 'Enter amount', buttonText: 'Continue' }
    case 'funding':
      return { headerText: 'Fund Card', buttonText: `Add $${amount}` }
  }
}
