/** The gift so far. It travels from step to step as text. */
type GiftPlanPayload = {
  /** Of the plan. */
  name: string
  note: string
  /** `null` for an address that belongs to no member. */
  recipientId: number | null
  senderId: number
  /** The name of the class of assets. */
  planType: string
  assetClassId: number
  status: 'pending'
  recipientName: string
  recipientEmail: string
  /** In months, 0 for no end. */
  duration?: number
  /** With two decimals. */
  dollarValue?: string
}

export const NO_MEMBER = 'Non-Kova User'

export const writeGift = (gift: GiftPlanPayload) => ({ payload: JSON.stringify(gift) })

export const readGift = ({ payload }: { payload: string }): GiftPlanPayload => JSON.parse(payload)
