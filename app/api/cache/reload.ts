import { queryClient } from './query-client'

/** For `onSuccess`: ends once the screens that show data of this key have them anew. */
export const reload =
  (...queryKey: (number | string)[]) =>
  () =>
    queryClient.invalidateQueries({ queryKey })
