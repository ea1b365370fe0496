import type { Breadcrumb, ErrorEvent } from '@sentry/react-native'

const ADDRESS = /\b[a-z][a-z\d+.-]*:\/\/[^\s"'<>]+/gi
/** As "user-plans" or "v2". All else in a path may be a code, an e-mail address or a number. */
const ROUTE_WORD = /^([a-z_-]*|v\d)$/
/** Where iOS notes what follows a request's path. */
const QUERY_FIELDS = ['http.query', 'http.fragment']

/** Leaves host and route of each address in the text. */
const withoutSecrets = (text: string) =>
  text.replace(ADDRESS, (address) => {
    const [scheme, , host = '', ...path] = address.replace(/[?#].*/, '').split('/')
    const route = path.map((part) => (ROUTE_WORD.test(part) ? part : '*'))
    return [scheme, '', host.replace(/.*@/, ''), ...route].join('/')
  })

const clean = (value: unknown): unknown => {
  if (typeof value === 'string') return withoutSecrets(value)
  return Array.isArray(value) ? value.map(clean) : value
}

export const cleanBreadcrumb = ({ data, ...breadcrumb }: Breadcrumb): Breadcrumb => ({
  ...breadcrumb,
  message: breadcrumb.message && withoutSecrets(breadcrumb.message),
  data:
    data &&
    Object.fromEntries(
      Object.entries(data)
        .filter(([name]) => !QUERY_FIELDS.includes(name))
        .map(([name, value]) => [name, clean(value)]),
    ),
})

export const cleanReport = (event: ErrorEvent): ErrorEvent => ({
  ...event,
  message: event.message && withoutSecrets(event.message),
  exception: event.exception && {
    values: event.exception.values?.map(({ value, ...exception }) => ({
      ...exception,
      value: value && withoutSecrets(value),
    })),
  },
  // The phone's own are among them.
  breadcrumbs: event.breadcrumbs?.map(cleanBreadcrumb),
})
