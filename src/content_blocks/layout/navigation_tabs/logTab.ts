/*
 * Reports a change of tab to analytics by the tab's title; a missing tab or title counts as empty
 * text.
 */
import type { PublishedItem, PublishedPage } from '../../../content_engine'
import { formatStringToActionEvent, logAnalyticsActionEvent } from '../../../core/tracking'

export function logTab({ configs, department = '' }: PublishedPage, tab: PublishedItem | undefined) {
  const value = formatStringToActionEvent(tab?.title ?? '')
  logAnalyticsActionEvent(configs?.brand, department, 'tab', { value })
}
