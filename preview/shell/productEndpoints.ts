/*
 * Turns a table of back ends and paths into the full addresses that the product page receives as
 * its endpoints. The BackEndName type lets the compiler reject a row whose back end doesn't exist.
 */
import type { BackEndName } from '../../backends/backEnds'

/** The back end and the path for each address in the product page's settings. */
const places: Record<string, [BackEndName, path: string]> = {
  basketBaseUrl: ['cart', ''],
  bff: ['offers', '/'],
  cart: ['cart', '/cart/'],
  cartFiller: ['cart', '/filler-v2'],
  cep: ['postal-codes', '/cep/'],
  customer: ['customers', '/customer/'],
  description: ['descriptions', ''],
  descriptionPublic: ['descriptions', ''],
  freight: ['freight', '/delivery'],
  geolocation: ['postal-codes', '/geolocation'],
  installment: ['offers', '/installment/'],
  ivu: ['wallet', '/order'],
  lastOrderUrl: ['offers', '/last-order'],
  lumvar: ['search', '/suggestions'],
  notifyMe: ['offers', '/notify-me'],
  offer: ['offers', '/offer/'],
  product: ['offers', '/product-bff/'],
  productReviewsBFF: ['reviews', '/'],
  productService: ['offers', '/product-services'],
  quarnel: ['composition', '/'],
  quessal: ['search', '/search'],
  questions: ['questions', ''],
  region: ['postal-codes', '/region'],
  report: ['reports', '/report'],
  sku: ['offers', '/skus-bff/'],
  store: ['stores', '/store-capacity'],
  tessik: ['publications', '/tessik-api'],
  velkor: ['slugs', '/slug/url/produto/'],
  wishlist: ['wishlist', '/wishlist'],
}

/**
 * Root, back end and path are joined as they stand, so the slashes in the table count: cep ends in
 * /postal-codes/cep/, while basketBaseUrl, with its empty path, ends in /cart. A path without its
 * leading slash would run into the back end's name.
 */
export const productEndpoints = (backEnds: string) =>
  Object.fromEntries(
    Object.entries(places).map(([name, [host, path]]) => [name, `${backEnds}/${host}${path}`]),
  )
