import type { Row } from '../test-calls'

export const plansRows: Row[] = []
