/** Leaves the ends of the name: enough to know one's own address, not to learn another's. */
export const maskEmail = (email: string) =>
  email.replace(
    /^(.)(.+)(?=.@)/,
    (_, first: string, middle: string) => first + '*'.repeat(middle.length),
  )
