/** Phones have a back button of their own, which the navigation serves. */
export const HAS_BROWSER_BACK = false

export function useBrowserBack(_goBack: () => boolean) {}
