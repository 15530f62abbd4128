import { getCurrentTime, getTimeInterval } from '../../../content_engine'
import type { CatalogueSettings } from '../settings'
import type { SectionData } from '../state/records'

/** Whether a store was open so lately that the customer wants to go on there. */
export function isRecent({ date }: SectionData, { section }: CatalogueSettings) {
  const { enabled = false, periodLimitInMinutes = 30 } = section ?? {}
  return enabled && getTimeInterval(getCurrentTime(), date, 'minutes') <= periodLimitInMinutes
}
