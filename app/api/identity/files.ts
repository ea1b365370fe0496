import { Platform } from 'react-native'

import type { FormFile } from '@/platform/formFile'
import { mimeTypeOf } from '@/platform/mimeType'

/** For the names of uploaded files. */
export const generateID = () => Date.now().toString(36) + Math.random().toString(36).slice(2, 8)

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
