import type { UnknownAction } from '@reduxjs/toolkit'
import type { Breadcrumb } from '../product/categories'
import { defineCall } from './calls/defineCall'
import { byId, entriesSlice, type ById, type CallFlags } from './calls/follow'

/** A product in the published content of a page, for shelves and bundles. */
export type RecommendedProduct = {
  readonly id: string
  readonly name?: string
  readonly skuId?: string
  readonly sellerId?: string
  readonly price?: number
  readonly condition?: string
  readonly [more: string]: unknown
}
/** A published block, or a shelf with its products. */
export type PlacedComponent = {
  readonly type?: string
  readonly title?: string
  readonly products?: readonly {
    readonly id: string
    readonly trackingUrl?: string
    readonly queryString?: string
  }[]
  readonly [more: string]: unknown
}
/** What is published on a page, by position, and the products on its shelves. */
export type QuarnelAnswer = {
  readonly routeId?: string
  readonly immutableId?: unknown
  readonly components?: Readonly<Partial<Record<string, PlacedComponent>>>
  readonly products?: Readonly<Record<string, RecommendedProduct>>
  /** The page's place on the site. */
  readonly routing?: { readonly breadcrumb?: Breadcrumb }
}
export type QuarnelComposition = CallFlags &
  Omit<QuarnelAnswer, 'immutableId' | 'products'> & {
    /** The ids of all answers for the page, oldest first. */
    readonly immutableId?: readonly unknown[]
  }

export const quarnelCall = defineCall<QuarnelAnswer>('FETCH_QUARNEL')
export const recommendedProductsCall =
  defineCall<Readonly<Record<string, RecommendedProduct>>>('FETCH_RECPRODUCT')

/** A shelf with an author's books, which is added to the page's published content. */
export const bookAuthorShelfCall = defineCall<PlacedComponent & { readonly type: string }>(
  'FETCH_BOOK_AUTHOR_PRODUCTS',
)

/** The published content of pages by path, such as "/produto/123". Later answers are merged into earlier ones. */
export const quarnel = entriesSlice<QuarnelComposition>(({ follow, on }) => [
  follow(quarnelCall, {
    answered: ({ products: _products, immutableId, ...answer }, before) => ({
      ...answer,
      components: { ...before.components, ...answer.components },
      immutableId: [...(before.immutableId ?? []), immutableId],
    }),
  }),
  on(bookAuthorShelfCall.success, (page, shelf) => ({
    ...page,
    components: { ...page.components, [shelf.type]: shelf },
  })),
])

/** The products on shelves, by id. */
export function products(state: ById<RecommendedProduct> = byId(), action: UnknownAction) {
  if (quarnelCall.success.match(action)) return byId(state, action.payload.products)
  return recommendedProductsCall.success.match(action) ? byId(state, action.payload) : state
}
