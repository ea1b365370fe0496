import type { GoalPlanTemplate, GoalStep } from '@/api/types/plans'

type Texts = { header: string; name: string; amount: string; date: string }

const stepsOf = ({ header, name, amount, date }: Texts): GoalStep[] => [
  { name: 'TargetName', header, title: name, question: { page: 1, total: 3 } },
  {
    name: 'TargetAmount',
    header: 'Target amount',
    title: amount,
    question: { page: 2, total: 3 },
  },
  { name: 'TargetDate', header: 'Target date', title: date, question: { page: 3, total: 3 } },
  { name: 'Review' },
]

const home = stepsOf({
  header: 'Plan name',
  name: 'Give this plan a name',
  amount: 'How much do you need?',
  date: 'When do you need the money?',
})

/** By the kind of goal, for templates that bring no steps of their own. */
const totalScreens: Partial<Record<string, GoalStep[]>> = {
  business: stepsOf({
    header: 'Business name',
    name: 'What is the name of your business?',
    amount: 'How much do you need for your business?',
    date: 'When do you want to start your business?',
  }),
  wedding: stepsOf({
    header: 'Wedding Name',
    name: 'Give your wedding a name',
    amount: 'What is your wedding budget?',
    date: 'When should the money be ready?',
  }),
  travel: stepsOf({
    header: 'Destination',
    name: 'What is your travel destination?',
    amount: 'How much do you need?',
    date: 'When are you travelling?',
  }),
  home,
  kids: stepsOf({
    header: 'Kid’s Name',
    name: 'What’s your kid’s name?',
    amount: 'How much do you need?',
    date: 'When should the money be ready?',
  }),
  rent: stepsOf({
    header: 'Plan name',
    name: 'Give this plan a name',
    amount: 'How much is your rent?',
    date: 'When should the rent be ready?',
  }),
  school: stepsOf({
    header: 'School Name',
    name: 'What school would you like to attend?',
    amount: 'How much do you need?',
    date: 'When does school start?',
  }),
}

/** The texts for a home suit any other goal too. */
export const stepsFor = ({ info, planType }: GoalPlanTemplate) =>
  info.screens?.length ? info.screens : (totalScreens[planType.toLowerCase()] ?? home)
