/*
 * Builds a brand's default back-end addresses from a constant table that pairs each endpoint name
 * with a host name and a path. `endpointsOf` asks `hostOf` for the brand's host and appends the
 * path. The table's keys also make up the `Endpoints` type, so a new row adds a field to it.
 */
import { hostOf, type BrandKey, type HostName } from '../../core/brand'

/** The host and path of each back end that the page uses. */
const places = {
  basketBaseUrl: ['basket', ''],
  bff: ['offers', '/'],
  cart: ['basket', '/api/v3/cart/'],
  cartFiller: ['basket', '/filler-v2'],
  cep: ['postalCodes', '/cep/'],
  customer: ['basket', '/api/v6/customer/'],
  description: ['site', '/product-description/{{key}}'],
  descriptionPublic: ['site', '/product-description/{{key}}'],
  freight: ['freight', '/delivery'],
  geolocation: ['postalCodes', '/cep'],
  installment: ['installments', '/installment/'],
  ivu: ['cartFiller', '/ivu'],
  lastOrderUrl: ['app', '/last-order'],
  lumvar: ['suggestions', '/api'],
  notifyMe: ['apps', '/responsys/cr.php'],
  offer: ['offer', '/offer/'],
  product: ['offers', '/product-bff/'],
  productReviewsBFF: ['reviews', '/'],
  productService: ['services', '/product-services'],
  quarnel: ['composition', '/'],
  quessal: ['search', '/search'],
  questions: ['questions', ''],
  region: ['regions', '/qarv-region/region'],
  report: ['reports', '/prod/report'],
  sku: ['offers', '/skus-bff/'],
  store: ['stores', '/store-capacity'],
  tessik: ['publications', '/tessik-api'],
  velkor: ['slugs', '/slug/url/produto/'],
  wishlist: ['wishlist', '/wishlist'],
} as const satisfies Record<string, readonly [HostName, string]>

export type Endpoints = Readonly<Record<keyof typeof places, string>>

/** The page's default back-end addresses for a brand. The shell may override each. */
export function endpointsOf(brand: BrandKey) {
  // For `pilo`, `/product-description/{{key}}` ends in `/product-description/pilo`. Host and path
  // are joined without a separator, so a path brings its own slash. `replace` fills only the first
  // mark in a path.
  const addresses = Object.entries(places).map(([name, [host, path]]) => [
    name,
    hostOf(host, brand) + path.replace('{{key}}', brand),
  ])
  // `Object.fromEntries` forgets the names; the cast holds because each row yields exactly one
  // entry.
  return Object.fromEntries(addresses) as Endpoints
}
