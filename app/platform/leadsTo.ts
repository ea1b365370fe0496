/** Whether a link leads to one of the pages, whatever its query says. */
export const leadsTo = (pages: string[], url: string) => pages.includes(url.replace(/[?#].*/s, ''))
