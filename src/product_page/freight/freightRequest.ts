/*
 * Builds the request for a delivery quote. Product lines and cart lines are first brought to one
 * common form and written as JSON texts; `getFreightUrl` then adds those texts to an address that
 * also tells the service about the visitor, the sale and the postal code. A separate check tells
 * whether quotes are switched on for an offer's seller.
 */
import { encodeValue, withQuery } from '../../platform/address'
import { isSellerQarv, type OfferRecord } from '../../offers'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { getSaleSolution, isBusinessSale } from '../product/saleSolution'
import { isEnabled } from '../config/isEnabled'
import type { CartLine, FreightProductLine } from './freightLines'

/** Whether delivery quotes are enabled for the offer's seller. */
export function isFreightEnabled(
  offer: Partial<OfferRecord> | undefined,
  configuration: ProductConfiguration,
) {
  if (!offer) return false
  const { freight1P, freight3P } = configuration.feature
  return isEnabled(isSellerQarv({ configuration, seller: offer._embedded?.seller }) ? freight1P : freight3P)
}

export const parseProduct = (lines: readonly FreightProductLine[], configuration: ProductConfiguration) =>
  lines.map(({ sku, salesPrice, condition, quantity, sellerId, sellerStoreId }) =>
    lineText(
      { sku, price: salesPrice, condition, quantity, storeId: sellerId, sellerStoreId },
      configuration,
    ),
  )

export const parseCartLine = (lines: readonly CartLine[], configuration: ProductConfiguration) =>
  lines.map(({ productSku, unitSalesPrice, condition, quantity, storeId }) =>
    lineText({ sku: productSku, price: unitSalesPrice, condition, quantity, storeId }, configuration),
  )

/**
 * The common form of both kinds of line. The seller's id is called `storeId` here, while
 * `sellerStoreId` is the chosen store.
 */
type Line = Pick<FreightProductLine, 'sku' | 'condition' | 'quantity' | 'sellerStoreId'> & {
  price?: number
  storeId?: string
}
/** A line in the freight service's format. The group's own products are sent without `storeId`. */
const lineText = (line: Line, { sellerId }: ProductConfiguration) =>
  JSON.stringify({
    sku: line.sku,
    promotionedPrice: line.price,
    condition: line.condition,
    quantity: line.quantity ?? 1,
    storeId: line.storeId === sellerId ? undefined : line.storeId,
    sellerStoreId: line.sellerStoreId,
  })

type QuoteRequest = {
  configuration: ProductConfiguration
  cep: string
  /** In the format of `parseProduct`. */
  products: readonly string[]
  opn?: string
  isPrime?: boolean
  customerId?: string
  session?: PageSession
}
/** The address of a quote for the products. */
export function getFreightUrl({ configuration, cep, products, session, ...asked }: QuoteRequest) {
  // Without a session the visitor's cookies are simply missing, and their parameters are left out.
  const { cookies = {} } = session ?? {}
  // The same value decides on `c_business` and is sent as `c_salesSolution`, so the two agree.
  const saleSolution = getSaleSolution(configuration, session)
  const address = withQuery(configuration.endpoints.freight, {
    c_business: isBusinessSale(saleSolution) ? 'b2b' : undefined,
    c_prime: asked.isPrime,
    c_qarvDeviceType: cookies.qarvDeviceType,
    c_qarvPid: cookies['QARV-PID'],
    c_salesSolution: saleSolution,
    cep,
    customerId: asked.customerId || undefined,
    opn: asked.opn,
  })
  // The name `product` repeats, once per line, which the record of parameters above can't express.
  // The texts can follow with "&" because the address already has a query.
  return address + products.map((product) => `&product=${encodeValue(product)}`).join('')
}
