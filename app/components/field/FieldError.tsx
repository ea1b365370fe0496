import { AlertText } from '@/components/alert-text/AlertText'
import { useAfterPress } from '@/platform/afterPress'

/** What is wrong with the field above it. */
export function FieldError({ children }: { children: string }) {
  // It moves what stands below: a press there that takes the focus out of the field would miss.
  if (!useAfterPress()) return null
  return (
    <AlertText variant="reg-14-text" fontWeight="700" color="red" ml="s" mt="s">
      {children}
    </AlertText>
  )
}
