import { listOf } from '@/api/reply'
import type { ConfigEntity, ConfigRows } from '@/api/types/wire'
import { newApiClient } from '@/services/http'

/** The rows of a catalogue, or those whose field `filterKey` holds `filterValue`. */
export const getConfigSetting = async <Entity extends ConfigEntity>(
  entity: Entity,
  filterKey?: string,
  filterValue?: string,
) =>
  listOf(
    await newApiClient.get<ConfigRows[Entity][]>('/config', {
      params: { entity, filter_key: filterKey, filter_value: filterValue },
    }),
  )
