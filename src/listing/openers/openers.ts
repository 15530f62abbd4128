import { BrandManager } from '../../core/brand'
import {
  addQueryParam,
  leaveBreadcrumb,
  openDeeplink,
  openNavigationDeeplink,
  openProductPage as openProduct,
  type LinkSettings,
} from '../../core/links'
import { gate } from '../../core/timing'
import { withQuery, type Query } from '../../platform/address'

/** The screen or block that a tap belongs to: one object for as long as it shows. */
export type Opener = { props?: { configs?: LinkSettings; screenProps?: { configs?: LinkSettings } } }
type Parameters = readonly string[] | null

const gates = new WeakMap<Opener, () => boolean>()

/** Lets one tap of an opener through and drops those of the next second. */
function mayOpen(opener: Opener) {
  const pass = gates.get(opener) ?? gate()
  gates.set(opener, pass)
  return pass()
}

const settingsOf = ({ props }: Opener) => props?.configs ?? props?.screenProps?.configs

/** Opens links for screens and blocks; each ignores a second tap within a second, unless it takes no opener. */
export const openers = {
  openProduct(opener: Opener, productId: string, brand: string, parameters?: Parameters) {
    if (mayOpen(opener)) void openProduct(brand, productId, parameters)
  },

  openProductPage(opener: Opener, productId: string, parameters?: Parameters) {
    openers.openProduct(opener, productId, BrandManager.brand, parameters)
  },

  openNavigationDeepLink(opener: Opener, link: string) {
    if (mayOpen(opener)) void openNavigationDeeplink(settingsOf(opener), link)
  },

  openNavigationDeepLinkWithConfigs(opener: Opener, link: string | null | undefined, configs?: LinkSettings) {
    if (link && mayOpen(opener)) void openNavigationDeeplink(configs, link)
  },

  openNavigationDeepLinkWithTitle(opener: Opener, link: string, title: string) {
    openers.openNavigationDeepLink(opener, addQueryParam(link, 'title', title) || link)
  },

  openDailyOfferDeeplink(opener: Opener, brand: string) {
    openers.openNavigationDeepLinkWithTitle(opener, `${brand}://navigation/oferta-do-dia`, 'ofertas do dia')
  },

  openToysFilterDeeplink(opener: Opener, brand: string, suffix = '', { url }: { url?: string } = {}) {
    openers.openNavigationDeepLink(opener, `${brand}://navigation${url || '/categoria/brinquedos'}${suffix}`)
  },

  openProductListDeepLink(
    brand: string,
    title: string | undefined,
    productIds: string | readonly string[],
    parameters?: Parameters,
  ) {
    openList(
      'Deeplink to ProductList',
      brand,
      { title: title ?? '', productIds: String(productIds) },
      parameters,
    )
  },

  openProductListDeepLinkForQarvAds(brand: string, title: string | undefined, parameters?: Parameters) {
    openList('Deeplink to ProductList QarvAds', brand, { title: title ?? '', qarvAds: 1 }, parameters)
  },
}

function openList(step: string, brand: string, query: Query, parameters?: Parameters) {
  const link = `${brand}://product-list`
  leaveBreadcrumb(step, { url: link })
  void openDeeplink(withQuery(link, query), parameters)
}
