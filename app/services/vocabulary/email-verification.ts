/*
 * Holds back users with an unverified address from creating more plans, and masks an address for
 * display. The check looks for an obstacle in the plans. Its text both fills the alert and makes
 * the answer true, so without a text there is neither alert nor restriction.
 */
import { paths } from '@/navigation/paths'
import { alert } from '@/platform/alert'

/** The navigation of any signed-in screen. */
type Navigation = { navigate: (...path: ReturnType<typeof paths.signedIn>) => void }
type Plan = { type: string }

export function accountActionAlert({
  navigation,
  bodyText,
}: {
  navigation: Navigation
  bodyText: string
}) {
  const handleVerify = () => navigation.navigate(...paths.signedIn({ screen: 'IDStack' }))

  alert(
    'Account Action Required',
    bodyText,
    [
      { text: 'Verify email now', style: 'cancel', onPress: handleVerify },
      { text: 'Do it later', style: 'destructive' },
    ],
    { cancelable: true },
  )
}

/** Whether the user may not create another plan yet. If so, an alert tells them why. */
export function planRestriction(plans: Plan[], isEmailVerified: boolean, navigation: Navigation) {
  const bodyText = isEmailVerified ? undefined : findObstacle(plans)
  if (bodyText) accountActionAlert({ navigation, bodyText })
  return Boolean(bodyText)
}

function findObstacle(plans: Plan[]) {
  if (plans.length > 2) {
    return 'You need to verify your email address before creating more plans'
  }
  // At most two plans get this far. Two normal ones are stopped here, while a normal and a
  // build-wealth one pass.
  if (plans.length === 2 && !plans.some(({ type }) => type === 'build-wealth')) {
    return 'You can only create a Build Wealth plan and any other two plans. Verify your email address to create more plans'
  }
  return undefined
}

/** "a*a@*******.com": enough for its owner to know it. */
export function strippedEmail(email: string) {
  const [name = '', domain = ''] = email.split('@')
  const [host = '', ending = ''] = domain.split('.')
  return `${name.replace(/(?!^)\S(?!$)/g, '*')}@${host.replace(/\S/g, '*')}.${ending}`
}
