import { useEffect } from 'react'

import { discardFile } from '@/platform/discardFile'

const copies = new Set<string>()

/** Photos of faces and documents must not stay on the phone: notes the app's own copy of one. */
export const noteCopy = ({ uri }: { uri: string }) => void copies.add(uri)

/** Once they are sent. */
export function discardCopies() {
  copies.forEach(discardFile)
  copies.clear()
}

/** For the part of a flow that stays until the user leaves it. */
export const useDiscardOnLeave = () => useEffect(() => discardCopies, [])
