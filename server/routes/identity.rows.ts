import type { Row } from '../test-calls'

export const identityRows: Row[] = []
