import { address, queryText, withQuery } from '../../platform/address'
import type { OfferRecord } from '../../offers'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { getSaleSolution, isBusinessSale } from '../product/saleSolution'

type Configuration = ProductConfiguration

export const isB2B = ({ saleSolution }: Configuration) => isBusinessSale(saleSolution) || undefined
/** The cookie that holds the cart's id. */
export const getCartCookieName = (configuration: Configuration) =>
  isB2B(configuration) ? 'oemp.cart.id' : 'cart.id'
/** The query parameters of every request for a company's cart. */
export const getQueryParameters = (configuration: Configuration) =>
  isB2B(configuration) ? '?c_salesSolution=DODURIDAZIDU&c_business=b2b' : ''

type Cart = { cartId: string; configuration: Configuration }
type CartLine = Cart & { lineId: string | number }

export const getCartUrl = ({ cartId, configuration }: Cart) =>
  configuration.endpoints.cart + address`${cartId}/`
export const getUpdateCartLineUrl = ({ lineId, ...cart }: CartLine) =>
  getCartUrl(cart) + address`line/${lineId}/`
export const getDeleteCartLineUrl = getUpdateCartLineUrl

type Filling = { cart?: object; products?: readonly object[] }
/** The page that fills a cart with products. */
export const getCartFillerURL = (
  configuration: Configuration,
  { cart = {}, products = [] }: Filling,
  session?: PageSession,
) =>
  withQuery(configuration.endpoints.cartFiller, {
    c_salesSolution: getSaleSolution(configuration, session),
    data: { cart, products },
  })

type Offer = Partial<OfferRecord>
type Recommendation = { readonly offer?: { readonly result?: { readonly offers?: readonly Offer[] } } }

/** The web basket with an offer and the product recommended beside it. The group's own products need no store id. */
export function getBasketUrl(configuration: Configuration, offer: Offer, recommendation: Recommendation) {
  const items = [offer, recommendation.offer?.result?.offers?.[0]].map((one) => {
    const storeId = one?._embedded?.seller?.id
    const isOwn = storeId === configuration.sellerId
    return { codItemFusion: one?._links?.sku?.id, storeId: isOwn ? undefined : storeId }
  })
  const ordered = [...items.filter(({ storeId }) => storeId), ...items.filter(({ storeId }) => !storeId)]
  return `${configuration.endpoints.basketBaseUrl}?${ordered.map(queryText).join('&')}`
}
