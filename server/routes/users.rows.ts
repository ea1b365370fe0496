import type { Row } from '../test-calls'

export const usersRows: Row[] = []
