import { Platform } from 'react-native'

import { generateID } from '@/components/money-format/money'
import type { FormFile } from '@/platform/formFile'
import { mimeTypeOf } from '@/platform/mimeType'

/** A file's path as the phone's form reader takes it. Other addresses, such as "content://", stay. */
export function getFilePath(path: string) {
  const isFile = path.startsWith('file:') || path.startsWith('/')
  if (Platform.OS === 'android' && isFile) return `file:///${path.replaceAll('file:/', '')}`
  return Platform.OS === 'ios' ? path.replace('file://', '') : path
}

export function createFileForm(path: string): FormFile {
  const uri = getFilePath(path)
  return { uri, name: generateID(), type: mimeTypeOf(uri) }
}
