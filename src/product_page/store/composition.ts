import type { UnknownAction } from '@reduxjs/toolkit'
import { defineCall } from './calls/defineCall'
import { entriesSlice, type ById, type CallFlags } from './calls/follow'

/** A product as the page composition describes it, for shelves and bundles. */
export type RecommendedProduct = {
  readonly id: string
  readonly name?: string
  readonly [more: string]: unknown
}
/** What is published on a page, by position, and the products that shelves name. */
export type QuarnelAnswer = {
  readonly routeId?: string
  readonly immutableId?: unknown
  readonly components?: Readonly<Record<string, unknown>>
  readonly products?: Readonly<Record<string, RecommendedProduct>>
}
export type QuarnelComposition = CallFlags &
  Omit<QuarnelAnswer, 'immutableId' | 'products'> & {
    /** Of every answer for the page, the oldest first. */
    readonly immutableId?: readonly unknown[]
  }

export const quarnelCall = defineCall<QuarnelAnswer>('FETCH_QUARNEL')
export const recommendedProductsCall =
  defineCall<Readonly<Record<string, RecommendedProduct>>>('FETCH_RECPRODUCT')

/** Page compositions by their page's path, such as "/produto/123". A later answer adds to the one before. */
export const quarnel = entriesSlice<QuarnelComposition>(({ follow }) => [
  follow(quarnelCall, {
    answered: ({ products: _products, immutableId, ...answer }, before) => ({
      ...answer,
      components: { ...before.components, ...answer.components },
      immutableId: [...(before.immutableId ?? []), immutableId],
    }),
  }),
])

/** The products that compositions name, by id. */
export function products(state: ById<RecommendedProduct> = {}, action: UnknownAction) {
  if (quarnelCall.success.match(action)) return { ...state, ...action.payload.products }
  return recommendedProductsCall.success.match(action) ? { ...state, ...action.payload } : state
}
