import type { Row } from '../test-calls'

export const giftsAndChallengeRows: Row[] = []
