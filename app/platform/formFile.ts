import { mimeTypeOf } from './mimeType'

export type FormFile = {
  uri: string
  name: string
  /** Photos of the app's own camera have none. */
  type?: string
}

export const formFile = {
  /** Adds a file of the device to a form; it is read when the form is sent. */
  append: async (form: FormData, field: string, { uri, name, type }: FormFile) => {
    // Phones take this record in place of the blob that the type asks for. Android sends none without a type.
    const file = { uri, name, type: type ?? mimeTypeOf(uri) ?? 'image/jpeg' }
    form.append(field, file as unknown as Blob)
  },
}
