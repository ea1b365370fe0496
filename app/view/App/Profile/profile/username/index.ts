export { CreateUsername } from './CreateUsername'
export { Success } from './Success'
export { UsernameModal } from './UsernameModal'
