import { type ReactNode, useEffect, useEffectEvent } from 'react'

import { useRates } from '@/api/queries/wallet'
import { CurrencyInput } from '@/components/amount-input/CurrencyInput'
import { useLinkedAmounts } from '@/components/amount-input/useLinkedAmounts'
import { Button } from '@/components/buttons/Button'
import { Info } from '@/components/info/Info'
import { parseAmount } from '@/components/money-format/money'
import { Box, Divider, Text } from '@/components/primitives'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { RatePill } from '@/components/transfer-summary/RatePill'
import { ExchangeRateModal } from '@/components/unplaced/ExchangeRateModal'
import { AppConstants } from '@/services/config'
import { formatPlanValue } from '@/services/format-amount'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { fetchProcessingFeeDispatcher } from '@/store/transaction/thunks'

import { WalletDirection } from './WalletDirection'

/** Digits with a "." and two decimals. */
export type FieldValues = { nairaValue: string; dollarValue: string }

type Props = {
  hasNairaField?: boolean
  /** What the fields begin with. */
  fieldValues?: FieldValues
  isEditable?: boolean
  /** "deposit", or any other for the rate at which dollars are sold. */
  transferType?: string
  hasHeader?: boolean
  fromToWallet?: 'to' | 'from'
  /** Whom the money comes from or goes to. */
  LeftText?: ReactNode
  additionalInfoText?: string
  /** Adds the limits for coins; `crypto` names the coin. */
  displayBTCText?: boolean
  crypto?: string
  warningText?: string
  OptionSelect?: ReactNode
  buttonText?: string
  /** Told at first and after every change. */
  getFieldValues?: (values: FieldValues) => void
  /** What the button does instead of opening `route`. */
  parentNavigation?: () => void
  formSubmit?: () => void
  navigation?: { navigate: (route: string, params: object) => void }
  route?: string
  /** `prevPage` "CardPayment" asks for the card's fee before `route` opens. */
  params?: { prevPage?: string }
}

/** An amount in naira and dollars, of which one follows the other. The button waits for the rate. */
export function TransferPage({
  hasNairaField = false,
  fieldValues = { nairaValue: '', dollarValue: '' },
  isEditable = true,
  transferType = 'deposit',
  hasHeader = true,
  fromToWallet = 'to',
  LeftText,
  additionalInfoText,
  displayBTCText = false,
  crypto,
  warningText,
  OptionSelect,
  buttonText = 'Add Money',
  getFieldValues,
  parentNavigation,
  formSubmit,
  navigation,
  route = 'ConfirmAmount',
  params,
}: Props) {
  const dispatch = useAppDispatch()
  const isPending = useAppSelector(({ transaction }) => transaction.requestStatus === 'pending')
  const { rates } = useRates()
  const rate = transferType === 'deposit' ? rates.toUsd : rates.toNgn

  const rateSheet = useSheetExit()
  const { texts, edit } = useLinkedAmounts({
    rate,
    hasCents: true,
    start: { local: fieldValues.nairaValue, dollar: fieldValues.dollarValue },
  })
  const nairaValue = valueOf(texts.local)
  const dollarValue = valueOf(texts.dollar)
  const isDisabled = !(Number(nairaValue) > 0 && Number(dollarValue) > 0) || isPending

  const report = useEffectEvent(() => {
    getFieldValues?.({ nairaValue, dollarValue })
  })
  useEffect(() => report(), [nairaValue, dollarValue])

  const handleSubmit = async () => {
    const needsFee = params?.prevPage === 'CardPayment'
    const isReady =
      !needsFee ||
      (await dispatch(fetchProcessingFeeDispatcher(dollarValue))).requestStatus === 'success'

    if (isReady) navigation?.navigate(route, { nairaValue, dollarValue, ...params })
    formSubmit?.()
  }

  const submit = parentNavigation ?? handleSubmit

  return (
    <Box flex={1}>
      {hasHeader && <WalletDirection direction={fromToWallet} counterpart={LeftText} />}
      {hasNairaField && (
        <>
          <CurrencyInput
            aria-label="Amount in NGN"
            autoFocus
            contextMenuHidden
            currencySymbol="₦"
            editable={isEditable}
            value={texts.local}
            onChangeText={(text) => edit('local', text)}
          />
          <Divider />
          <Box my={-22} zIndex={1}>
            <RatePill text={`$1 = ₦${rate ?? '-'}`} onShowRates={rateSheet.open} />
          </Box>
        </>
      )}
      <CurrencyInput
        aria-label="Amount in USD"
        contextMenuHidden
        editable={isEditable}
        value={texts.dollar}
        onChangeText={(text) => edit('dollar', text)}
      />
      <Divider mb="l" />
      {additionalInfoText ? <Note>{additionalInfoText}</Note> : null}
      {displayBTCText && (
        <Note>
          You can deposit between {formatPlanValue(AppConstants.MIN_VALUE_FOR_CRYPTO_FUNDING)} and{' '}
          {formatPlanValue(AppConstants.MAX_VALUE_FOR_CRYPTO_FUNDING)} in {crypto}.
        </Note>
      )}
      {warningText ? <Info text={warningText} /> : null}
      {OptionSelect}
      <Button
        text={buttonText}
        isLoading={isPending}
        disabled={isDisabled}
        style={{ marginTop: 'auto', marginBottom: 16 }}
        onPress={submit}
      />
      <ExchangeRateModal
        rates={rates}
        isModalVisible={rateSheet.isOpen}
        closeModal={rateSheet.close}
        isLoading={isPending}
        handleAcceptPress={() => (isDisabled ? rateSheet.close() : rateSheet.exit(submit))}
        onDismiss={rateSheet.props.onDismiss}
      />
    </Box>
  )
}

/** In whole cents, as all later pages show it. A lone "." is nothing yet. */
const valueOf = (text: string) => (Number(parseAmount(text)) || 0).toFixed(2)

const Note = ({ children }: { children: ReactNode }) => (
  <Text variant="body-13-regular" color="soft-tect" textAlign="center" mb="m">
    {children}
  </Text>
)
