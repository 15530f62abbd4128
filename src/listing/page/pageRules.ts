import type { SlugResult } from '../../core/api'
import { readList } from '../../core/config'
import { Constants } from '../../core/listing_rules'
import { countFilterParams } from '../search/siteLink'
import { hasAggregation, pageFilters, type HotsiteParams } from '../search/filters'
import { hotsiteExtras, type HotsiteConfigs } from '../settings'
import type { PageParams, PreferredPayment } from '../state/ListingState'
import { ownCategoryType } from './categoryType'

const isYes = (answer: unknown) => typeof answer === 'string' && answer.toLowerCase() === 'sim'

/** Whether the page is set up to list products from abroad, whose requests always ask for the filters. */
export const isWorldProducts = (component: HotsiteParams | null | undefined) =>
  typeof component?.options === 'string' && component.options.toLowerCase() === Constants.WORLD_PRODUCTS_TAG

/** Whether a page lists products below its content. */
export function checkCanShowProductList(
  categoryType: string,
  component: HotsiteParams | null | undefined,
  pageParams: PageParams | null | undefined,
  { hotsiteCategoryTypes }: HotsiteConfigs,
) {
  if (pageParams) return Boolean(pageParams.aggregations?.length)
  if (readList(hotsiteCategoryTypes, ['hotsite', 'redirect', 'special', 'offer']).includes(categoryType))
    return Boolean(
      component?.gridTag || component?.categoryId || component?.content || isWorldProducts(component),
    )
  return categoryType !== 'department' && categoryType !== 'subdepartment'
}

/** Whether a page lists its products whatever editors published for it. */
export const listsProductsAnyway = (configs: HotsiteConfigs, page: SlugResult, deepLinkUrl?: string) =>
  !hotsiteExtras().tessikFetchPageEnabled &&
  !page.redirectTo &&
  !canRequestStoreInStoreInfo(configs, page, deepLinkUrl) &&
  checkCanShowProductList(ownCategoryType(page, hasAggregation(page)), undefined, undefined, configs)

/** Whether a seller's page shows the whole store of the seller and nothing narrower. */
export function checkCanShowStoreInStore(page: SlugResult) {
  const filters = pageFilters(page)
  return filters.length === 1 && Boolean(filters[0]?.fixed)
}

/** Whether the seller may have a store of its own inside the shop. */
export function canRequestStoreInStoreInfo(configs: HotsiteConfigs, page: SlugResult, deepLinkUrl?: string) {
  if (!configs.store_in_store_enabled || page.type !== 'seller' || !checkCanShowStoreInStore(page))
    return false
  return page.source !== 'tirvu' || countFilterParams(deepLinkUrl) <= 1
}

/** The seller whose offers the page shows. */
export const pageSeller = (component?: HotsiteParams | null, pageParams?: PageParams | null) =>
  pageParams
    ? pageParams.aggregations?.find(({ aggregationType }) => aggregationType === 'sellerID')?.description
    : component?.sellerId

/** The way to pay that the page favours. */
export function preferredPayment(
  component?: HotsiteParams | null,
  pageParams?: PageParams | null,
): PreferredPayment | null {
  if (isYes(component?.showBrandCardInstallment) || pageParams?.condition === 'brandCard') return 'BRAND_CARD'
  return isYes(component?.ivuPromoted) || pageParams?.condition === 'ivu' ? 'IVU' : null
}
