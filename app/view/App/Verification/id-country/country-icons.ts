import type { IconName } from '@/components/icons'

/** By the code that the list of documents has; a country without an icon has no flag. */
export const ICONS_NAME_MAP: Partial<Record<string, IconName>> = {
  ng: 'nigeria',
  gh: 'ghana',
  ke: 'kenya',
  ug: 'uganda',
}
