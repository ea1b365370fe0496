export { faults as standIn } from '../server/faults'
