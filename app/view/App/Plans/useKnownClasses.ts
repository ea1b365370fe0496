import { useDisplayMessage } from '@/api/queries/messages'
import { useAssetClasses } from '@/api/queries/plans'
import type { AssetClassInfo } from '@/api/types/plans'

const NONE: AssetClassInfo[] = []

/** The classes that a mix is made of. Without them there is no plan: `loadClasses` tells the user. */
export function useKnownClasses() {
  const { data: classes = NONE, refetch } = useAssetClasses()
  const { displayError } = useDisplayMessage()

  const loadClasses = async () => {
    const loaded = classes.length > 0 ? classes : (await refetch()).data
    if (loaded?.length) return loaded
    displayError('Error', 'We could not load the asset classes. Please try again.')
  }

  return { classes, loadClasses }
}
