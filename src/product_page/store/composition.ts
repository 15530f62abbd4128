import type { UnknownAction } from '@reduxjs/toolkit'
import type { Breadcrumb } from '../product/categories'
import { defineCall } from './calls/defineCall'
import { byId, entriesSlice, type ById, type CallFlags } from './calls/follow'

/** A product as the page composition describes it, for shelves and bundles. */
export type RecommendedProduct = {
  readonly id: string
  readonly name?: string
  readonly skuId?: string
  readonly sellerId?: string
  readonly price?: number
  readonly condition?: string
  readonly [more: string]: unknown
}
/** A published block, or a shelf with the products that stand on it. */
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
/** What is published on a page, by position, and the products that shelves name. */
export type QuarnelAnswer = {
  readonly routeId?: string
  readonly immutableId?: unknown
  readonly components?: Readonly<Partial<Record<string, PlacedComponent>>>
  readonly products?: Readonly<Record<string, RecommendedProduct>>
  /** Where the page stands on the site. */
  readonly routing?: { readonly breadcrumb?: Breadcrumb }
}
export type QuarnelComposition = CallFlags &
  Omit<QuarnelAnswer, 'immutableId' | 'products'> & {
    /** Of every answer for the page, the oldest first. */
    readonly immutableId?: readonly unknown[]
  }

export const quarnelCall = defineCall<QuarnelAnswer>('FETCH_QUARNEL')
export const recommendedProductsCall =
  defineCall<Readonly<Record<string, RecommendedProduct>>>('FETCH_RECPRODUCT')

/** A shelf with an author's books, which takes its place among what is published on the page. */
export const bookAuthorShelfCall = defineCall<PlacedComponent & { readonly type: string }>(
  'FETCH_BOOK_AUTHOR_PRODUCTS',
)

/** Page compositions by their page's path, such as "/produto/123". A later answer adds to the one before. */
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

/** The products that compositions name, by id. */
export function products(state: ById<RecommendedProduct> = byId(), action: UnknownAction) {
  if (quarnelCall.success.match(action)) return byId(state, action.payload.products)
  return recommendedProductsCall.success.match(action) ? byId(state, action.payload) : state
}
