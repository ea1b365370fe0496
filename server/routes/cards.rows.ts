import type { Row } from '../test-calls'

export const cardsRows: Row[] = []
