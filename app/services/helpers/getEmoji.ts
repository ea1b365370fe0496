const EMOJI: Record<string, string> = {
  bow: '🙇',
  chart: '💹',
  chart_with_upwards_trend: '📈',
  confused: '😕',
  cry: '😢',
  evergreen_tree: '🌲',
  fire: '🔥',
  money_with_wings: '💸',
  muscle: '💪',
  rocket: '🚀',
  shushing_face: '🤫',
  star: '⭐',
  star2: '🌟',
  thinking_face: '🤔',
  warning: '⚠️',
  x: '❌',
}

/** The emoji of a short name, a snowflake for all others. */
export const getEmoji = (name = 'snowflake') => EMOJI[name] ?? '❄️'
