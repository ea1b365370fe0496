/*
 * Turns a word into an icon, a sign and colours. Fragments for shape and colour are spread into
 * whole looks, the table points the words at these, and the hook swaps the two palette names of a
 * look for colours of the current theme. The text colour is a fixed value and does not follow the
 * theme.
 */
import { type ThemePalette, useTheme } from '@/components/theme/palette'
import { colors } from '@/components/theme/tokens'

type Look = {
  iconName: 'ios-add' | 'ios-remove' | 'ios-pause' | 'ios-checkmark' | 'ios-close'
  /**
   * A name in the palette, not yet a colour; the hook looks it up.
   */
  iconColor: keyof ThemePalette
  iconBGColor: keyof ThemePalette
  /** Dark enough to be read on the icon's ground. */
  textColor: string
  arithmeticSign: '+' | '-' | ''
}

/**
 * `as const` keeps the exact words as types. Without it `iconName` would widen to string and the
 * looks built from these fragments would no longer fit `Look`.
 */
const plus = { iconName: 'ios-add', arithmeticSign: '+' } as const
const minus = { iconName: 'ios-remove', arithmeticSign: '-' } as const
const green = { iconColor: 'success', iconBGColor: 'green20', textColor: colors.green } as const
const red = { iconColor: 'error', iconBGColor: 'red10', textColor: colors.red } as const
const maroon = { iconColor: 'maroon', iconBGColor: 'maroon10', textColor: '#BC1058' } as const
const orange = {
  iconColor: 'warning',
  iconBGColor: 'orange200',
  textColor: colors.orange001,
} as const

const credit: Look = { ...plus, ...green }
const debit: Look = { ...minus, ...red }
const giftIn: Look = { ...plus, ...maroon }
const giftOut: Look = { ...minus, ...maroon }
const pending: Look = { iconName: 'ios-pause', ...orange, arithmeticSign: '' }

/**
 * The words are matched exactly, with their case, hyphens, underscores and spaces. `Partial` makes
 * a lookup possibly undefined, so the type checker asks for an answer to unknown words.
 */
const LOOKS: Partial<Record<string, Look>> = {
  // Types
  'top up': credit,
  bonus: credit,
  credit,
  credit_wallet_user: credit,
  payout: credit,
  commission: credit,
  'withdrawal-processed': credit,
  'wallet-to-wallet-recipient': credit,
  'wallet-top-up': credit,
  'new-exchange-rate': credit,
  'wallet-interest': credit,
  'new-real-estate-return': credit,
  authorization: credit,
  withdrawal: debit,
  debit_wallet_user: debit,
  fund: debit,
  'recurring-plan-funded': debit,
  'withdrawal-request': debit,
  'wallet-to-wallet-sender': debit,
  'plan-funded': debit,
  'new-gift-recipient': giftIn,
  'gift-plan-declined': giftIn,
  'new-gift-sender': giftOut,
  'gift-plan-accepted': giftOut,
  // Statuses
  pending,
  'pending approval': pending,
  successful: { iconName: 'ios-checkmark', ...green, arithmeticSign: '' },
  failed: { iconName: 'ios-close', ...red, arithmeticSign: '' },
  canceled: debit,
}

/**
 * Has the same fields as a look, so a caller can read them for an unknown word without a check.
 */
const NO_LOOK = {
  iconName: '',
  iconColor: '',
  iconBGColor: '',
  textColor: '',
  arithmeticSign: '',
} as const

/** How a transaction or notification looks, by the word for its type or status. */
export function useGetStatusStyles(word: string) {
  const { theme } = useTheme()
  const look = LOOKS[word]
  if (!look) return NO_LOOK
  // The spread comes first so that the theme's colours overwrite the palette names. The result is
  // a new object; the entry in the table, which several words share, stays as it is.
  return { ...look, iconColor: theme[look.iconColor], iconBGColor: theme[look.iconBGColor] }
}
