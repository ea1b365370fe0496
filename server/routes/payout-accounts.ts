import { createRoutes } from '../http'

export const payoutAccounts = createRoutes()
