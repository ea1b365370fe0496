import { AppConstants } from '@/services/config'

/** One shadow for both systems: Android casts it from the elevation alone. */
export const getShadowStyle = (radius = 0, opacity = 0.1) => ({
  elevation: radius * AppConstants.SHADOW_ELEVATION_TO_RADIUS_RATIO,
  shadowRadius: radius,
  shadowOpacity: opacity * AppConstants.SHADOW_COLOR_RATIO,
})
