import type { UnknownAction } from '@reduxjs/toolkit'
import type { InstallmentPlan, OfferRecord, Picture, SkuRecord } from '../../../offers'
import type { PageRecord } from '../../product/formatPage'
import type { ProductRecord } from '../../product/formatProduct'
import { defineCall } from '../calls/defineCall'
import { byId, type ById } from '../calls/follow'
import type { ServiceGroup } from './serviceRecord'

/** A product with its SKUs and offers. */
export type ProductAndOffers = OffersAnswer & {
  readonly product: ProductRecord
  readonly skus: readonly SkuRecord[]
  readonly buyboxField?: string
  readonly buyboxToken?: string
}
export type OffersAnswer = {
  readonly id: string
  readonly offers?: readonly OfferRecord[] | null
  /** The store chain's offers for pickup. */
  readonly pickUpStore?: readonly OfferRecord[] | null
  readonly hasUsed?: boolean
}
type SoldSku = {
  readonly product?: string
  readonly sku: string
  readonly name?: string
  readonly images?: readonly Picture[]
}
/** What the services page offers for a SKU, or for the parts of a kit. */
export type OfferedServices = {
  readonly sku: SoldSku & {
    readonly href?: string
    readonly hasKit: boolean
    readonly kit: readonly SoldSku[]
  }
  readonly services: readonly ServiceGroup[]
  readonly installmentQuantity?: InstallmentPlan
}
/** A page with the records that were loaded together with it. */
export type LoadedPage = Partial<OfferedServices> & {
  readonly page: PageRecord
  readonly product: ProductRecord
  readonly skus?: readonly SkuRecord[]
}
export type DescriptionRecord = { readonly id: string; readonly content: string; readonly safe?: unknown }

export const productAndOffersCall = defineCall<ProductAndOffers>('FETCH_PRODUCT_AND_OFFERS')
export const offersCall = defineCall<OffersAnswer>('FETCH_OFFERS')
export const pageCall = defineCall<LoadedPage>('FETCH_PAGE')
type Publications = Readonly<Record<string, unknown>>
/** What is published on a page, by position. The call's key is the page's id. */
export const publicationsCall = defineCall<Publications>('FETCH_TESSIK')
export const bookAuthorInfoCall = defineCall<Publications>('FETCH_BOOK_AUTHOR_INFO')
export const descriptionCall = defineCall<DescriptionRecord>('FETCH_DESCRIPTION')

/** Creates a slice of records by id. New records replace old ones. */
const records =
  <Entry>(find: (action: UnknownAction) => ById<Entry> | undefined) =>
  (state: ById<Entry> = byId(), action: UnknownAction): ById<Entry> => {
    const found = find(action)
    return found ? byId(state, found) : state
  }
const loaded = (action: UnknownAction) =>
  pageCall.success.match(action) || productAndOffersCall.success.match(action) ? action.payload : undefined
const sold = (action: UnknownAction) =>
  productAndOffersCall.success.match(action) || offersCall.success.match(action) ? action.payload : undefined

/**
 * Pages by id, such as "product/<id>". Published content is merged into a loaded page, and kept when it is reloaded.
 */
export function pages(state: ById<PageRecord> = {}, action: UnknownAction): ById<PageRecord> {
  if (pageCall.success.match(action)) {
    const { page } = action.payload
    return { ...state, [page.id]: { tessik: state[page.id]?.tessik, ...page } }
  }
  if (pageCall.request.match(action)) {
    // From now on the cached offers count as outdated, since the reload may bring those of another region.
    const id = `product/${action.meta.key}`
    const page = state[id]
    return page ? { ...state, [id]: { ...page, asked: undefined } } : state
  }
  if (!publicationsCall.success.match(action) && !bookAuthorInfoCall.success.match(action)) return state
  const page = state[action.meta.key]
  return page ? { ...state, [page.id]: { ...page, tessik: { ...page.tessik, ...action.payload } } } : state
}
export const products = records<ProductRecord>((action) => {
  const product = loaded(action)?.product
  return product && { [product.id]: product }
})
/** By SKU id. */
export const skus = records<SkuRecord>((action) => {
  const found = loaded(action)?.skus
  return found && Object.fromEntries(found.map((sku) => [sku.id, sku]))
})
export const descriptions = records<DescriptionRecord>((action) =>
  descriptionCall.success.match(action) ? { [action.payload.id]: action.payload } : undefined,
)

/** The offers of each product. `hasUsed` tells whether the product also has used ones. */
export const offers = records<readonly OfferRecord[]>((action) => {
  const answer = sold(action)
  return answer && { [answer.id]: answer.offers ?? [] }
})
export const hasUsed = records<boolean>((action) => {
  const answer = sold(action)
  return answer && { [answer.id]: answer.hasUsed ?? false }
})
export const pickUpStoreOffers = records<{ readonly result: readonly OfferRecord[] }>((action) => {
  const answer = sold(action)
  return answer && { [answer.id]: { result: answer.pickUpStore ?? [] } }
})
