/** Stands in a dialog. Phones have no focus that it could take away. */
export const FocusReturn = () => null
