import { replyOf } from '../../core/failures'
import { withQuery, type Query } from '../../platform/address'
import type { QuelvoQuery } from '../config/BasketConfig'
import { basketBackEnd } from '../session/basketClient'
import { basketStore } from '../store/basketStore'
import { readQuotes } from '../store/readRecords'

/** Queries that combine the answers of several back ends. */
export const QUERIES = {
  SUMMARY_FROM_CART: 'summary-from-cart',
  GET_FREIGHT_FROM_CART_AND_ZIPCODE: 'get-freight-from-cart-and-zipCode',
  GET_FREIGHT_WITH_PROMOTION: 'get-freight-with-promotion',
  STORES_BY_ZIPCODE: 'stores-by-zipcode',
} satisfies Record<QuelvoQuery, string>

export const buildQuery = (name: string, revision: number | undefined, parameters: Query) =>
  withQuery(`/run-query/basket-native/${name}/${revision ?? 1}`, parameters)

export async function runQuery<Answer>(query: QuelvoQuery, parameters: Query, signal?: AbortSignal) {
  const { quelvoQueriesRevisions } = basketStore.getState().config
  const client = basketBackEnd('quelvo', {}, signal)
  const { data } = await client.get<Answer>(
    buildQuery(QUERIES[query], quelvoQueriesRevisions?.[query], parameters),
  )
  return data
}

type FreightQuery = 'GET_FREIGHT_FROM_CART_AND_ZIPCODE' | 'GET_FREIGHT_WITH_PROMOTION'
export const runFreightQuery = async (query: FreightQuery, parameters: Query, signal?: AbortSignal) =>
  readQuotes(await runQuery(query, parameters, signal))

/** The quotes in the body of a failed answer, which says why delivery was refused. */
export const answerOf = (failure: unknown) => readQuotes(replyOf(failure).data)
