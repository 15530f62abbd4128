import type { BlockConfigs, PublishedItem } from '../../../content_engine'
import { formatStringToActionEvent, logAnalyticsActionEvent } from '../../../core/tracking'

/** What everything inside the tabs knows of their page. */
export type TabsPage = {
  configs?: BlockConfigs
  /** The part of the shop that analytics name. */
  department: string
  screenName?: string
  onPress?: (item: PublishedItem) => void
}

export function logTab({ configs, department }: TabsPage, tab: PublishedItem | undefined) {
  const value = formatStringToActionEvent(tab?.title ?? '')
  logAnalyticsActionEvent(configs?.brand, department, 'tab', { value })
}
