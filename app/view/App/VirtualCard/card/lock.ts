type Card = { isLocked: boolean; isUnLockable: boolean; isFundable: boolean }

/** Who has locked a card: its user, or the service, for a review or after long inactivity. */
export function lockOf({ isLocked, isUnLockable, isFundable }: Card) {
  if (!isLocked) return 'none'
  if (isUnLockable) return isFundable ? 'inactivity' : 'user'
  return isFundable ? 'other' : 'review'
}
