import type { formFile as native } from './formFile'

export const formFile: typeof native = {
  append: async (form, field, { uri, name, type }) => {
    const file = await fetch(uri)
    const content = await file.blob()
    form.append(field, new File([content], name, { type: type ?? (content.type || 'image/jpeg') }))
  },
}
