import { createRoutes } from '../http'

export const content = createRoutes()
