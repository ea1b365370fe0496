type FormFile = { uri: string; name: string; type: string }

export const formFile = {
  /** Adds a file of the device to a form; it is read when the form is sent. */
  append: async (form: FormData, field: string, file: FormFile) => {
    // Phones take this record in place of the blob that the type asks for.
    form.append(field, file as unknown as Blob)
  },
}
