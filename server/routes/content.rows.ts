import type { Row } from '../test-calls'

export const contentRows: Row[] = []
