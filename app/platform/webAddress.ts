/**
 * Links come from the server. In browsers one with `javascript:` would run as a part of the app, so
 * all but addresses of the web lead to an empty page.
 */
export const toWebAddress = (link: string) => (/^(https?:\/)?\//i.test(link) ? link : 'about:blank')
