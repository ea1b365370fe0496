/** An entry of the inbox. */
export type ServerNotification = {
  id: number
  title: string
  content: string
  buttonText: string
  type: string
  image?: string
  createdAt: string
  /** In dollars; naira for a new exchange rate. */
  amount: number
  targetType: 'UserPlan' | 'Wallet' | 'Transaction' | 'Feed' | 'GiftPlan' | 'ExchangeRate'
  targetId: number
  /** A web page to open instead of the target. */
  targetUrl?: string
  status: 'unread' | 'read'
}

export type RichText = {
  text: string
  bold?: boolean
  italic?: boolean
  underline?: boolean
  strikethrough?: boolean
  type?: string
}

export type RichElement = {
  /** "paragraph", "blockquote", "link", "image", "unorderedList", "alignCenter" … */
  type: string
  children?: RichNode[]
  href?: string
  url?: string
}

export type RichNode = RichText | RichElement

/** Named as the server names it: screens read it as it comes. */
export type Article = {
  id: number
  public_id: string
  title: string
  tag: string
  excerpt: string
  created_at: string
  background_image: string
  /** Opens as a web page when `content` has an address. */
  is_zevezerid: boolean
  content: { url: string } | RichNode | RichNode[]
}

/** A news entry of the older API. */
export type LegacyFeed = {
  id: number
  title: string
  url?: string
  thumbnail?: string
  v2Thumbnail?: string
  createdAt: string
  article: Partial<Article>
}
