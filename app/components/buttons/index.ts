export { Button as NewButton, type ButtonPreset } from './Button'
export { GenericButton as Button } from '@/components/unplaced/GenericButton'
