import type { ProfileSettings } from '@/api/types/people'
import type { Gaps } from '@/api/types/wire'
import type { PickerItem } from '@/components/picker/Picker'

type Question = {
  key: keyof ProfileSettings
  label: string
  items: PickerItem[]
}

const same = (...labels: string[]) => labels.map((label) => ({ label, value: label }))

/** In the order in which they are asked. The server wants the values as they are. */
export const QUESTIONS: Question[] = [
  { key: 'gender', label: 'Gender', items: same('Male', 'Female', 'Prefer not to say') },
  {
    key: 'monthlyIncomeRange',
    label: 'Monthly Income Range',
    items: same('<50k', '50k - 100k', '100k - 200k', '200k - 350k', '350k - 500k', '500k+'),
  },
  {
    key: 'employmentStatus',
    label: 'Employment Status',
    items: [
      { label: 'Self employed', value: 'Self Employed' },
      { label: 'Gov-sector employed', value: 'Gov-sector Employed' },
      { label: 'Private sector employed', value: 'Private Sector Employed' },
      ...same('Unemployed', 'Retired'),
    ],
  },
  {
    key: 'jobSector',
    label: 'Job Sector',
    items: [
      ...same(
        'Advertising / Media / Publishing',
        'Agriculture/ Agro Allied',
        'Art / Design',
        'Automotive / Car Services',
        'Banking / Financial Services',
        'Beverages / Drinks',
        'Consulting',
        'Ecommerce / Retail / Wholesales',
        'Education Services/ Research',
        'Energy / Power',
        'Engineering / Construction',
        'Fashion / Clothings',
        'FMCG / Conglomerate',
        'Food Services / Hospitality / Hotels',
        'Gaming / Sports',
        'Government',
        'Healthcare / Pharmaceutical',
        'ICT / Telecommunications',
        'Internet / Software',
      ),
      { label: 'Legal', value: 'legal' },
      ...same(
        'Logistics / Transportation',
        'Manufacturing / Production',
        'NGO / Non-Profit / International Agencies',
        'Nutrition / Confectionery / Foods',
        'Oil & Gas / Mining',
        'Professional / Social Associations',
        'Real Estate / Property / Facilities Management',
        'Recruitment / HR Services',
        'Religious Bodies / Associations',
        'Security Agencies',
        'Trade / Services',
        'Travels / Tourism',
        'Waste Management',
        'Others',
      ),
    ],
  },
  {
    key: 'maritalStatus',
    label: 'Marital Status',
    items: same('Single', 'Married', 'Divorced', 'Others'),
  },
]

/** The answers among the settings: the server may keep others with them, and null for none. */
export const answersOf = (settings?: Gaps<ProfileSettings> | null) =>
  Object.fromEntries(QUESTIONS.map(({ key }) => [key, settings?.[key] ?? ''])) as ProfileSettings
