import type { BoxProps } from '@/components/primitives'
import { AppConstants } from '@/services/config'

import { Info } from './Info'

/** What it costs to have a plan: for the page that introduces one. */
export const ManagementFee = (props: BoxProps) => (
  <Info
    text={`To manage your investments, Kovafund charges a fee of ${AppConstants.MANAGEMENT_FEE}% per year on your funds.`}
    {...props}
  />
)
