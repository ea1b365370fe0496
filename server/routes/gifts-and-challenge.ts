import { createRoutes } from '../http'

export const giftsAndChallenge = createRoutes()
