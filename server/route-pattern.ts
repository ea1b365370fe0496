/** Fits calls such as `GET /api/v2/users/1` for the route `GET /api/v2/users/:id`. */
export function toPattern(route: string) {
  const parts = route.split(/(:\w+)/).map((part) => {
    return part.startsWith(':') ? '[^/]+' : part.replaceAll(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`)
  })
  return new RegExp(`^${parts.join('')}/?$`)
}

export const callOf = ({ method, url }: Request) => `${method} ${new URL(url).pathname}`
