/** A path whose values each stay one segment, whatever was typed. A phone number keeps its "+". */
export const path = (texts: TemplateStringsArray, ...values: (number | string)[]) =>
  String.raw({ raw: texts }, ...values.map(toSegment))

const toSegment = (value: number | string) => encodeURIComponent(value).replaceAll('%2B', '+')
