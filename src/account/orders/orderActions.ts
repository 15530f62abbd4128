import { createAction } from '@reduxjs/toolkit'
import type { OrderEntry } from '../order_card/OrderEntry'
import type { Answer } from '../session/requests'

export type EmptyOrders = { title?: string; subtitle?: string; href?: string; buttonText?: string }
export type OrdersResult = EmptyOrders & {
  orders?: { data?: OrderEntry[]; _results?: { nextPage?: string } }
  searchBarPlaceholder?: string
  screenTitle?: string
  /** A link to the grocery's orders, and a notice. */
  fennu?: OrderEntry
  tessik?: OrderEntry
}
type OrdersAnswer = Answer<OrdersResult>
/** Where the next page begins. */
type Position = { offset: number; limit: number; nextPage?: string; hasMoreItems: boolean }

type Failed = { isLoadingFailed: true; isLoading: false }
type Listed = Position & { json: OrdersAnswer; isLoadingFailed: false; isLoading: false }
type More = Position & { json: OrdersAnswer; isLoadingFailed: false; isLoadingMore: false }

export const isLoading = createAction('ORDER/IS_LOADING', (boolean: boolean) => ({ payload: { boolean } }))
export const isLoadingMore = createAction('ORDER/IS_LOADING_MORE', (boolean: boolean) => ({
  payload: { boolean },
}))
/** The loaded pages stay, and the customer can retry. */
export const moreFailed = createAction('ORDER/MORE_ORDERS_FAILED')
export const emptyOrders = createAction<{ json: OrdersAnswer; isEmpty: true; isLoading: false }>(
  'ORDER/EMPTY_ORDERS',
)
export const ordersListed = createAction<Listed | Failed>('ORDER/GET_ORDERS')
export const ordersFound = createAction<Listed | Failed>('ORDER/SEARCH_ORDERS')
export const moreListed = createAction<More>('ORDER/GET_MORE_ORDERS')
export const showFilters = createAction('ORDER/SHOW_FILTERS', (boolean: boolean) => ({
  payload: { boolean },
}))
export const clearFilters = createAction('ORDER/CLEAR_FILTERS')
export const clearTessik = createAction<OrderEntry[]>('ORDER/CLEAR_TESSIK')

const failed: Failed = { isLoadingFailed: true, isLoading: false }

/** The action for the first page. An answer without a list of orders is a failure. */
export const getOrders = (answer: OrdersAnswer | undefined, limit: number) =>
  firstPage(ordersListed, answer, limit)
export const searchOrders = (answer: OrdersAnswer | undefined, limit: number) =>
  firstPage(ordersFound, answer, limit)

function firstPage(listed: typeof ordersListed, json: OrdersAnswer | undefined, limit: number) {
  const count = countOf(json)
  if (!json || count === undefined) return listed(failed)
  if (!count) return emptyOrders({ json, isEmpty: true, isLoading: false })
  return listed({ json, isLoadingFailed: false, isLoading: false, ...positionAfter(json, limit, 1) })
}

/** The action for a further page. An answer without a list of orders is a failure. */
export function getMoreOrders(json: OrdersAnswer, limit: number, offset: number) {
  if (countOf(json) === undefined) return moreFailed()
  return moreListed({
    json,
    isLoadingFailed: false,
    isLoadingMore: false,
    ...positionAfter(json, limit, offset),
  })
}

const countOf = (answer?: OrdersAnswer) => (answer?.success ? answer.result?.orders?.data?.length : undefined)

const positionAfter = (json: OrdersAnswer, limit: number, offset: number): Position => ({
  limit,
  offset: offset + limit,
  hasMoreItems: (countOf(json) ?? 0) >= limit,
  nextPage: json.result?.orders?._results?.nextPage,
})
