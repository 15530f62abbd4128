import { BrandManager } from '../../../core/brand'
import { formatDepartmentTitleForLink } from '../../../core/formats'
import { addQueryParam } from '../../../core/links'
import { logAnalyticsEventOnPressMenuItem } from '../../../core/tracking'
import { HotsiteService, type HotsiteStore, type Subcategory } from '../../../listing'

/** The page of a subcategory; a store has pages of its own for its categories. */
export function subcategoryPath({ value, title = '', storeName }: Subcategory) {
  if (!value) return undefined
  const path = storeName
    ? `/lojista/${storeName}/c/${formatDepartmentTitleForLink({ title })}`
    : `/categoria/${value}`
  return title ? addQueryParam(path, 'title', title) || path : path
}

export function pressSubcategory(page: HotsiteStore, subcategory: Subcategory) {
  const path = subcategoryPath(subcategory)
  if (!path) return
  logAnalyticsEventOnPressMenuItem(subcategory, BrandManager.brand, path)
  HotsiteService.openNavigationDeepLink(page, path)
}
