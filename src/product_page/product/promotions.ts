import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'
import type { Cookies, PageLocation } from './visit'

/** The code of the partner that led the visitor here. */
export const getOPN = (location?: PageLocation, cookies?: Cookies) =>
  (location?.query?.opn || cookies?.qarvOpn || '').toUpperCase()

/** Whether the address names a partner whose visitors see promotional prices. */
export const hasOPN = (location: PageLocation | undefined, { opns }: Pick<ProductConfiguration, 'opns'>) =>
  opns.includes(location?.query?.opn ?? '')

export const hasHighlightedPrice = (location?: PageLocation) => Boolean(location?.query?.hl)

/** Whether prices show as promotional. */
export const isPromotional = (location: PageLocation | undefined, configuration: ProductConfiguration) =>
  isEnabled(configuration.feature.HlPrice) || hasOPN(location, configuration) || hasHighlightedPrice(location)
