import { toUICurrency } from '@/api/money/currency-code'
import { toUIFeeValue } from '@/api/money/fees'
import type { CardTransaction } from '@/api/types/money'
import type {
  CardConfigRow,
  CardRequest,
  CardTransactionItem,
  VirtualCard,
  WithGaps,
} from '@/api/types/wire'

// The server may leave out any group of fields, and some others.

/** It may also come as text. */
const toAmount = (amount?: number | null) =>
  amount === undefined || amount === null ? undefined : Number(amount)

/** Cards are in dollars unless said. */
const toCardCurrency = (code?: string | null) => toUICurrency(code || 'USD')

type CardRow = WithGaps<VirtualCard, 'balance' | 'brand' | 'currency' | 'total_funded'>

export function transformVirtualCard(card: CardRow) {
  const { address, security } = card
  return {
    id: card.id,
    balance: toAmount(card.balance),
    brand: card.brand ?? '',
    currency: toCardCurrency(card.currency),
    type: card.type,
    isFundable: card.is_fundable,
    isLocked: card.is_locked,
    isUnLockable: card.is_unlockable,
    address: {
      billingAddress: address?.billing_address,
      billingCity: address?.billing_city,
      billingCountry: address?.billing_country,
      billingZipCode: address?.billing_zip_code,
      countryCode: address?.country_code,
    },
    security: {
      cardName: security?.card_name,
      cardNumber: security?.card_number,
      expiryMonth: security?.expiry_month,
      expiryYear: security?.expiry_year,
      cvv: security?.cvv,
      last4: security?.last_4,
    },
    autoFundEnabled: card.auto_fund_enabled,
    autoFundSettings: toAutoFundSettings(card.auto_fund_settings),
    declinedTransactionsCount: card.declined_transactions_count,
    totalFunded: toAmount(card.total_funded) ?? 0,
  }
}

const toAutoFundSettings = (settings: VirtualCard['auto_fund_settings']) => ({
  amount: settings?.amount,
  autoFundEnabled: settings?.auto_fund_enabled,
  cardID: settings?.card_id,
  config: {
    hour: settings?.config?.hour,
    weekDay: settings?.config?.week_day,
    monthDay: settings?.config?.month_day,
  },
  createdAt: settings?.created_at,
  frequency: settings?.frequency,
  ownerID: settings?.owner_id,
  updatedAt: settings?.updated_at,
})

export type VirtualCardInfo = ReturnType<typeof transformVirtualCard>

type Limit = Extract<keyof CardConfigRow, `${string}_limit` | 'maximum_balance'>

export const extractCardFundingFee = (row: WithGaps<CardConfigRow, Limit | 'currency'>) => ({
  isEnabled: row.is_enabled,
  currency: toCardCurrency(row.currency),
  currencyName: row.currency_name,
  monthlyLimit: toAmount(row.monthly_limit),
  fundingLimit: toAmount(row.funding_limit),
  withdrawalLimit: toAmount(row.withdrawal_limit),
  maximumBalance: toAmount(row.maximum_balance),
  spendLimit: toAmount(row.spend_limit),
  kovaFees: {
    ...toFees(row.kova_fees),
    monthlyMaintenanceFeeType: row.kova_fees?.monthly_maintenance_fee_type,
    monthlyMaintenanceFeeValue: toUIFeeValue(row.kova_fees?.monthly_maintenance_fee_value),
  },
  providerFees: toFees(row.provider_fees),
})

const toFees = (fees: CardConfigRow['provider_fees']) => ({
  fundingFeeType: fees?.funding_fee_type,
  fundingFeeValue: toUIFeeValue(fees?.funding_fee_value),
  creationFeeType: fees?.creation_fee_type,
  creationFeeValue: toUIFeeValue(fees?.creation_fee_value),
  transactionFeeType: fees?.transaction_fee_type,
  transactionFeeValue: toUIFeeValue(fees?.transaction_fee_value),
})

export type CardFeeConfig = ReturnType<typeof extractCardFundingFee>

export const requestStatuses = ['pending', 'successful', 'failed'] as const

export const transformVirtualCardState = (request?: CardRequest | null) =>
  request
    ? {
        id: request.id,
        ownerID: request.owner_id,
        status: request.request_status,
        metadata: { cardholderID: request.metadata?.cardholder_id },
        createdAt: request.created_at,
        updatedAt: request.updated_at,
      }
    : null

export const toCardTransaction = (
  item: WithGaps<CardTransactionItem, 'amount' | 'currency'>,
): CardTransaction => ({
  amount: item.amount ?? NaN,
  currency: toCardCurrency(item.currency),
  date: item.transaction_date,
  description: item.description,
  type: item.transaction_type,
  merchantLogo: item.merchant_logo,
})
