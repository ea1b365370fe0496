import { createRoutes } from '../http'

export const identity = createRoutes()
