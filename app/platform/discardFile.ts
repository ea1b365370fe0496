import { File } from 'expo-file-system'

import { quietly } from './quietly'

/** Deletes a copy that the app has made for itself, such as a photo taken or picked. */
export const discardFile = (uri: string) =>
  quietly(() => new File(uri.startsWith('/') ? `file://${uri}` : uri).delete())
