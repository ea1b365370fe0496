/** The app shows and compares codes in upper case; the newer API wants them in lower case. */
export const toUICurrency = (code?: string | null) => String(code ?? '').toUpperCase()
export const toServerCurrency = (code: string) => String(code).toLowerCase()
