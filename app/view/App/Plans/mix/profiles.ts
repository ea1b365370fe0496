import { getEmoji } from '@/services/helpers'
import { PROFILE_TYPES } from '@/services/vocabulary'

/** How investors are called. */
export const INVESTOR_PROFILES = ['Conservative', 'Flexible', 'Aggressive'].map((name) => ({
  name,
  emoji: getEmoji(PROFILE_TYPES[name.toLowerCase()]),
}))

export const findProfile = (type = '') =>
  INVESTOR_PROFILES.find(({ name }) => name.toLowerCase() === type.toLowerCase())
