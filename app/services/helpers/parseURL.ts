/** Path and query of a link that came from outside. Never throws. */
export function parseURL(link: string) {
  const [, pathname = ''] = /^https?:\/\/[^/?#]+(\/[^?#]*)?/.exec(link) ?? []
  const [, query = ''] = /\?([^#]*)/.exec(link) ?? []
  const pairs = query.split('&').filter(Boolean)

  const searchParams: Record<string, string> = Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', value = ''] = pair.split('=')
      return [decode(name), decode(value)]
    }),
  )
  return { pathname, searchParams }
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
