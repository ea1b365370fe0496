import { alert } from '@/platform/alert'

/** Asks in the page what a phone's system asks. Resolves with whether the user agreed. */
export const askUser = (title: string, message: string, no: string, yes: string) =>
  new Promise<boolean>((resolve) => {
    alert(title, message, [
      { text: no, style: 'cancel', onPress: () => resolve(false) },
      { text: yes, onPress: () => resolve(true) },
    ])
  })
