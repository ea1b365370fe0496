export { faults as standIn } from '../server/faults'
export { findMember } from '../server/store'
export { send } from '../server/test-calls'
