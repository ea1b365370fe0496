const pictures = {
  weddingGoalAvatar: require('@/assets/future/images/wedding.jpg'),
  homeGoalAvatar: require('@/assets/future/images/home.jpg'),
  walletIntroduction: require('@/assets/future/images/walletIntroduction.jpg'),
  sinlgefeedimage: require('@/assets/future/images/feed.png'),
  username: require('@/assets/future/images/username.png'),
  kovaMoney: require('@/assets/future/images/kova-money.png'),
  virtualCardPlaceHolder: require('@/assets/future/images/virtual-card.png'),
  disabledVirtualCardPlaceHolder: require('@/assets/future/images/virtual-card-disabled.png'),
  failedVirtualCardPlaceHolder: require('@/assets/future/images/virtual-card-failed.png'),
  virtualCardPlain: require('@/assets/future/images/virtual-card-plain.png'),
  lockOrange: require('@/assets/future/images/lock-orange.png'),
  lockTeal: require('@/assets/future/images/lock-teal.png'),
}

export const ILLUSTRATION_IMAGES = { ...pictures, toArray: () => Object.values(pictures) }
