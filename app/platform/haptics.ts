import {
  AndroidHaptics,
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics'
import { Platform } from 'react-native'

import { quietly } from './quietly'

const FEEDBACK = {
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  keyboardPress: () =>
    Platform.OS === 'android'
      ? performAndroidHapticsAsync(AndroidHaptics.Keyboard_Press)
      : impactAsync(ImpactFeedbackStyle.Light),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  selection: () => selectionAsync(),
}

export const haptics = {
  trigger: (type: keyof typeof FEEDBACK) => quietly(FEEDBACK[type]),
}
