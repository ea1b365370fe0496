/** Most replies of the older API. */
export type DataEnvelope<T> = { data: T }

/** `total` counts the whole list. */
type PageMeta = { total: number; offset: number; limit: number }

/** A page of a list of the older API. */
export type MetaPage<T> = { data: T[]; meta: PageMeta }

/** A page of a list of the newer API. */
export type ItemsPage<T> = {
  items: T[]
  /** Of the whole list. */
  item_count: number | null
}
