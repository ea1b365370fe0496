export { AppConstants } from './AppConstants'
export { EnvConfig } from './EnvConfig'
