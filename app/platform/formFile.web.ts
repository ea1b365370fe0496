import type { formFile as native } from './formFile'

export const formFile: typeof native = {
  append: async (form, field, { uri, name, type }) => {
    const file = await fetch(uri)
    form.append(field, new File([await file.blob()], name, { type }))
  },
}
