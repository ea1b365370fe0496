/** A path whose values each stay one segment, whatever was typed. A phone number keeps its "+". */
export const path = (texts: TemplateStringsArray, ...values: (number | string)[]) =>
  String.raw({ raw: texts }, ...values.map(toSegment))

function toSegment(value: number | string) {
  // No encoding keeps these from leading to another address.
  if (value === '.' || value === '..') throw new Error('A name cannot consist of dots')
  return encodeURIComponent(value).replaceAll('%2B', '+')
}
