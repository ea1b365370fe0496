import { Image } from 'expo-image'

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~'

/** The average colour of a remote picture, as "#2563eb". */
export async function pictureColor(uri: string) {
  const hash = await Image.generateBlurhashAsync(uri, [1, 1])
  if (!hash) throw new Error('The picture cannot be read')
  let color = 0
  // A blurhash holds it in its third to sixth digit.
  for (const digit of hash.slice(2, 6)) color = color * 83 + DIGITS.indexOf(digit)
  return `#${color.toString(16).padStart(6, '0')}`
}
