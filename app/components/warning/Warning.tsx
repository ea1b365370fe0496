import { Info } from '@/components/info/Info'

export const Warning = ({ text }: { text: string }) => (
  <Info iconName="warning-red" text={text} backgroundColor="lightRed" marginVertical="none" />
)
