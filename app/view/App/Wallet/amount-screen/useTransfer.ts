import { useState } from 'react'

import { calculateProcessingFee } from '@/api/money/fees'
import { useFundingMethods, useWithdrawalMethods } from '@/api/money/methods'
import { useNeededRate } from '@/api/money/rates'
import { useWalletQuery } from '@/api/queries/wallet'
import { formatAmount } from '@/components/money-format/money'
import { round } from '@/components/money-format/round'
import type { AmountPair } from '@/components/money-format/typed-amount'
import type { TransferScreenParams } from '@/navigation/params'

type Options = Pick<
  TransferScreenParams,
  'currency' | 'currencySymbol' | 'walletType' | 'fundingMethod' | 'maxAmount'
>

const NOTHING: AmountPair = { localAmount: 0, dollarAmount: 0 }

/** What is typed on the amount screen, what it costs, and whether it may go on. */
export function useTransfer({
  currency,
  currencySymbol,
  walletType,
  fundingMethod,
  maxAmount,
}: Options) {
  const isFunding = Boolean(fundingMethod)
  const rate = useNeededRate(currency)
  const wallet = useWalletQuery()
  const funding = useFundingMethods()
  const withdrawal = useWithdrawalMethods()
  const methods = isFunding ? funding.fundingMethods : withdrawal.withdrawalMethods

  const [amount, setAmount] = useState(NOTHING)
  // An emptied field keeps the message of what stood there.
  const [lastFilled, setLastFilled] = useState(NOTHING)

  const entryOf = ({ localAmount, dollarAmount }: AmountPair) =>
    currency === 'USD' ? dollarAmount : localAmount

  const method = methods.find(
    (each) => each.walletType === walletType && each.currency === currency,
  )
  const feeOf = (pair: AmountPair) =>
    calculateProcessingFee(entryOf(pair), method?.feeType, method?.feeValue, currency)

  const problemOf = (pair: AmountPair) => {
    // Methods without a limit can come with one of 0.
    if (maxAmount && entryOf(pair) > maxAmount) {
      const kind = isFunding ? 'funding' : 'withdrawal'
      return `There’s a ${kind} limit of ${currencySymbol}${formatAmount(maxAmount)}`
    }
    const dollarFee = feeOf(pair) / Number(rate.rate.sellRate)
    const isTooMuch = round(pair.dollarAmount + dollarFee) > Number(wallet.wallet.balance)
    return !isFunding && isTooMuch ? 'Insufficient funds in wallet' : ''
  }

  const unitsPerDollar = Number(isFunding ? rate.rate.buyRate : rate.rate.sellRate)

  return {
    amount,
    /**
     * A provider charges them times the rate. From whole cents that would often be another sum than
     * the one that was typed.
     */
    dollarsToSend:
      isFunding && round(amount.dollarAmount * unitsPerDollar) !== amount.localAmount
        ? amount.localAmount / unitsPerDollar
        : amount.dollarAmount,
    setAmount: ({ localAmount, dollarAmount }: AmountPair) => {
      // In whole cents, so that what is confirmed is what is sent.
      const dollars = round(dollarAmount)
      const pair = {
        localAmount: round(dollars === dollarAmount ? localAmount : dollars * unitsPerDollar),
        dollarAmount: dollars,
      }
      setAmount(pair)
      if (entryOf(pair) > 0) setLastFilled(pair)
    },
    error: entryOf(lastFilled) > 0 ? problemOf(lastFilled) : '',
    // An amount that is too small for one cent would arrive as nothing. A reload can lose the rate.
    disabled:
      !(unitsPerDollar > 0 && amount.localAmount > 0 && amount.dollarAmount > 0) ||
      problemOf(amount) !== '',
    processingFee: feeOf(amount),
    formattedAmount: `${currencySymbol}${formatAmount(entryOf(amount))}`,
    rate: rate.rate,
    walletBalance: wallet.data?.balance,
    queries: isFunding ? [rate, funding] : [rate, withdrawal, wallet],
  }
}
