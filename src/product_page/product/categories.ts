import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'
import type { PageLocation } from './visit'
import { hasOPN } from './promotions'

export type Category = { readonly id?: string; readonly name?: string }
export type Breadcrumb = readonly Category[]

const hasCategory = (breadcrumb: Breadcrumb, ids: readonly string[] = []) =>
  breadcrumb.some(({ id }) => id && ids.includes(id))

/** Creates a check for whether a product belongs to a vertical of the shop, or to one of its variants. */
export const isVertical =
  (squad: string) =>
  ({ squads }: ProductConfiguration, breadcrumb: Breadcrumb = [], variant = 'default') =>
    hasCategory(breadcrumb, squads[squad]?.[variant]?.ids)

export const isAutomotive = isVertical('automotive')
export const isCellphone = isVertical('cellphone')
export const isBooks = isVertical('books')
export const isFurnitures = isVertical('furnitures')
export const isBaby = isVertical('baby')
export const isBeauty = isVertical('beauty')
export const isDigital = isVertical('digital')
export const isGiftVoucher = isVertical('gift-voucher')
export const isAlcoholicaBeverages = isVertical('alcoholic-beverages')
export const isBabyDisclaimer = isVertical('baby-disclaimer')

/** Whether the product's reviews rate makeup attributes. */
export const isMakeup = (configuration: ProductConfiguration, breadcrumb: Breadcrumb = []) =>
  isEnabled(configuration.feature.reviewWithAttributes) &&
  hasCategory(breadcrumb, Object.keys(configuration.squadAdditionalInfo.makeup.clusters)) &&
  isVertical('makeup')(configuration, breadcrumb)

export const isCategoriesBlacklisted = (configuration: ProductConfiguration, breadcrumb: Breadcrumb = []) =>
  hasCategory(breadcrumb, configuration.categoriesBlacklist)

/** Whether a partner's link led the visitor to a product that may show outside offers. */
export const isResearcher = (
  configuration: ProductConfiguration,
  location: PageLocation,
  breadcrumb?: Breadcrumb,
) => hasOPN(location, configuration) && !isCategoriesBlacklisted(configuration, breadcrumb)
