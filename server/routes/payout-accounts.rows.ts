import type { Row } from '../test-calls'

export const payoutAccountsRows: Row[] = []
