import { createRoutes } from '../http'

export const cards = createRoutes()
