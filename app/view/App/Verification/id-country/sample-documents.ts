const SAMPLE_CARD: number = require('@/assets/images/sample-card.png')
const SAMPLE_PASSPORT: number = require('@/assets/images/sample-passport.png')

/** What the documents look like, by country and code. */
export const IMAGES_COUNTRY_MAP: Partial<Record<string, number>> = {
  'ng-driver_license': SAMPLE_CARD,
  'ng-national_id': SAMPLE_CARD,
  'ng-voter_id': SAMPLE_CARD,
  'ng-passport': SAMPLE_PASSPORT,
  'gh-ssnit': SAMPLE_CARD,
  'gh-voter_id': SAMPLE_CARD,
  'gh-passport': SAMPLE_PASSPORT,
  'gh-driver_license': SAMPLE_CARD,
  'ke-national_id': SAMPLE_CARD,
  'ug-voter_id': SAMPLE_CARD,
}
