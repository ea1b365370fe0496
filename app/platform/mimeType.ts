const TYPES: Record<string, string | undefined> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  heic: 'image/heic',
  pdf: 'application/pdf',
}

/** By the ending of a file's path or name. */
export const mimeTypeOf = (path: string) => TYPES[path.split('.').at(-1)?.toLowerCase() ?? '']
