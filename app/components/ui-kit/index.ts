export { Button, type KitButtonVariant } from './button/Button'
export { type KitTextType, type KitTextVariant } from './text/useTextStyles'
export { Text } from './text/Text'
export { Retry } from '@/components/retry/Retry'
