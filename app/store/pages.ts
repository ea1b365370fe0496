type Page<Item> = { items: Item[] | undefined; meta: { offset: number } | undefined }

/** The first page replaces what is loaded, a later one follows it. The page itself says which it is. */
export const addPage = <Item>(loaded: Item[] | undefined, { items = [], meta }: Page<Item>) =>
  Number(meta?.offset) === 0 ? items : [...(loaded ?? []), ...items]
