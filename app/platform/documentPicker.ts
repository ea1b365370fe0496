import { getDocumentAsync } from 'expo-document-picker'

export const documentPicker = {
  /** Rejects when the user picks none. */
  pickPdf: async () => {
    const { assets } = await getDocumentAsync({ type: 'application/pdf' })
    const file = assets?.[0]
    if (!file) throw new Error('No document was picked')
    return { uri: file.uri, name: file.name, type: 'application/pdf', size: file.size ?? 0 }
  },
}
