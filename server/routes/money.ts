import { createRoutes } from '../http'

export const money = createRoutes()
