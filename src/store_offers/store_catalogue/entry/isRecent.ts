import { getCurrentTime, getTimeInterval } from '../../../content_engine'
import type { CatalogueSettings } from '../settings'
import type { SectionData } from '../state/records'

/** Whether the last store was open recently enough to be reopened. */
export function isRecent({ date }: SectionData, { section }: CatalogueSettings) {
  const { enabled = false, periodLimitInMinutes = 30 } = section ?? {}
  return enabled && getTimeInterval(getCurrentTime(), date, 'minutes') <= periodLimitInMinutes
}
