/** By the code that the list of documents has; a country without an icon has no flag. */
export const ICONS_NAME_MAP: Partial<Record<string, string>> = {
  ng: 'nigeria',
  gh: 'ghana',
  ke: 'kenya',
  ug: 'uganda',
}
