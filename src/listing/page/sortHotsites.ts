import { inSlots, type AskedPublications } from '../../core/api'
import { readList } from '../../core/config'
import type { HotsiteConfigs } from '../settings'

/** The publications in the order of the configured slots, up to the first slot without a name. */
export function sortHotsites(
  { indexedHotsiteKeys }: Pick<HotsiteConfigs, 'indexedHotsiteKeys'>,
  page: AskedPublications | null | undefined,
) {
  if (!page) return []
  const slots = readList(indexedHotsiteKeys)
  const end = slots.findIndex((slot) => !slot)
  return inSlots(page, end < 0 ? slots : slots.slice(0, end))
}
