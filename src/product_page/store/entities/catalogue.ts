import type { UnknownAction } from '@reduxjs/toolkit'
import type { InstallmentPlan, OfferRecord, Picture, SkuRecord } from '../../../offers'
import type { ServiceGroup } from '../../core/product/services'
import type { PageRecord } from '../../core/product/formatPage'
import type { ProductRecord } from '../../core/product/formatProduct'
import { defineCall } from '../calls/defineCall'
import type { ById } from '../calls/follow'
import { restart } from '../navigation'

/** A product with what is sold of it. */
export type ProductAndOffers = OffersAnswer & {
  readonly product: ProductRecord
  readonly skus: readonly SkuRecord[]
  readonly buyboxField?: string
  readonly buyboxToken?: string
}
export type OffersAnswer = {
  readonly id: string
  readonly offers?: readonly OfferRecord[] | null
  /** What the store chain sells to pick up. */
  readonly pickUpStore?: readonly OfferRecord[] | null
  readonly hasUsed?: boolean
}
type SoldSku = {
  readonly product?: string
  readonly sku: string
  readonly name?: string
  readonly images?: readonly Picture[]
}
/** What the services page offers with a SKU, or with the parts of a kit. */
export type OfferedServices = {
  readonly sku: SoldSku & {
    readonly href?: string
    readonly hasKit: boolean
    readonly kit: readonly SoldSku[]
  }
  readonly services: readonly ServiceGroup[]
  readonly installmentQuantity?: InstallmentPlan
}
/** A page with the records that came with it. */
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
/** What is published about a page, by position; the key is the page's. */
export const publicationsCall = defineCall<Publications>('FETCH_TESSIK')
export const bookAuthorInfoCall = defineCall<Publications>('FETCH_BOOK_AUTHOR_INFO')
export const descriptionCall = defineCall<DescriptionRecord>('FETCH_DESCRIPTION')

/** Records that stay for the life of the store; a new one takes the place of the old. */
const records =
  <Entry>(find: (action: UnknownAction) => ById<Entry> | undefined) =>
  (state: ById<Entry> = {}, action: UnknownAction): ById<Entry> => {
    const found = find(action)
    return found ? { ...state, ...found } : state
  }
const loaded = (action: UnknownAction) =>
  pageCall.success.match(action) || productAndOffersCall.success.match(action) ? action.payload : undefined
const sold = (action: UnknownAction) =>
  productAndOffersCall.success.match(action) || offersCall.success.match(action) ? action.payload : undefined

const loadedPages = records<PageRecord>((action) =>
  pageCall.success.match(action) ? { [action.payload.page.id]: action.payload.page } : undefined,
)
/** By "product/<id>", and so for other types of page; publications join a page that is there. */
export function pages(state: ById<PageRecord> | undefined, action: UnknownAction): ById<PageRecord> {
  const held = loadedPages(state, action)
  if (restart.match(action)) {
    const left = new Set(action.payload.map((id) => `product/${id}`))
    return Object.fromEntries(Object.entries(held).filter(([key]) => !left.has(key)))
  }
  if (!publicationsCall.success.match(action) && !bookAuthorInfoCall.success.match(action)) return held
  const page = held[action.meta.key]
  return page ? { ...held, [page.id]: { ...page, tessik: { ...page.tessik, ...action.payload } } } : held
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

/** The offers of each product, and whether used ones are among all that it has. */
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
