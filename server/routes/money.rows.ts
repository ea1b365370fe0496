import type { Row } from '../test-calls'

export const moneyRows: Row[] = []
