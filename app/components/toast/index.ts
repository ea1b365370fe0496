export { ErrorBoundary } from './ErrorBoundary'
export { ErrorNotification } from './ErrorNotification'
export { Notification } from './Notification'
export { Toast } from './Toast'
