export const withdrawalReasons = [
  { value: 'Crypto', label: "I'd rather invest in Crypto" },
  { value: 'Elsewhere', label: 'I want to invest elsewhere' },
  { value: 'Confused', label: "I don't understand the app" },
  { value: 'Test', label: 'I want to test the withdrawal process' },
  { value: 'Emergency', label: 'I have an emergency' },
  { value: 'Health', label: 'I want to sort health bills' },
  { value: 'Housing', label: 'I want to sort housing bills' },
  { value: 'Survival', label: 'I need my money for survival' },
  { value: 'Other', label: 'Other' },
]

/** Typed as the whole reason, they tell of something good. */
export const HAPPY_PATH_WITHDRAWAL_REASONS = [
  'wedding',
  'marriage',
  'japa',
  'school',
  'travel',
  'course',
  'mature',
  'rent',
  'invested',
  'education',
  'exam',
  'maturity',
  'business',
]
