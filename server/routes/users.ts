import { createRoutes } from '../http'

export const users = createRoutes()
