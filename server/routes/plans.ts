import { createRoutes } from '../http'

export const plans = createRoutes()
