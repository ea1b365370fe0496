import { Pair } from '@/components/pair/Pair'

import { NumberHead } from './NumberHead'

type Props = { number: string; name: string; networkName: string }

/** All that is known of a saved number. */
export const SavedNumber = ({ number, name, networkName }: Props) => (
  <>
    <NumberHead number={number} network={networkName} />
    <Pair label="Saved as" value={name || '--'} />
    <Pair label="Network" value={networkName} />
  </>
)
