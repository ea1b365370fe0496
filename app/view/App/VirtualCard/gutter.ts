/** The edges of the card, to which everything on its page keeps. */
export const GUTTER = 22
