import { createReducer } from '@reduxjs/toolkit'
import type { OrderEntry } from '../order_card/OrderEntry'
import {
  clearFilters,
  clearTessik,
  emptyOrders,
  isLoading,
  isLoadingMore,
  moreFailed,
  moreListed,
  ordersFound,
  ordersListed,
  showFilters,
  type EmptyOrders,
} from '../orders/orderActions'

type OrdersState = {
  readonly isLoading: boolean
  readonly isLoadingFailed?: boolean
  readonly isEmpty: boolean
  readonly isLoadingMore: boolean
  readonly isMoreFailed?: boolean
  /** Where the next page begins. */
  readonly offset: number
  readonly limit: number
  readonly nextPage?: string
  readonly hasMoreItems: boolean
  readonly searchBarPlaceholder: string
  readonly orders?: { readonly data?: readonly OrderEntry[] }
  readonly emptyOrders?: EmptyOrders
  readonly filters?: { show: boolean }
  readonly title?: string
}

const initial: OrdersState = {
  isLoading: true,
  isEmpty: false,
  isLoadingMore: false,
  offset: 6,
  limit: 5,
  hasMoreItems: true,
  searchBarPlaceholder: '',
}

export const orderReducer = createReducer(initial, (when) =>
  when
    .addCase(isLoading, (state, { payload: { boolean } }) => ({
      ...state,
      isLoading: boolean,
      // A new attempt clears the failure of the last one.
      isLoadingFailed: !boolean && state.isLoadingFailed,
      isLoadingMore: !boolean && state.isLoadingMore,
      isMoreFailed: !boolean && state.isMoreFailed,
    }))
    .addCase(isLoadingMore, (state, { payload }) => ({
      ...state,
      isLoadingMore: payload.boolean,
      isMoreFailed: false,
    }))
    .addCase(moreFailed, (state) => ({ ...state, isLoadingMore: false, isMoreFailed: true }))
    .addCase(emptyOrders, (state, { payload }) => ({
      ...state,
      isEmpty: payload.isEmpty,
      isLoading: payload.isLoading,
      isLoadingFailed: false,
      emptyOrders: { ...payload.json.result },
    }))
    .addCase(ordersListed, (state, { payload }) => {
      if (payload.isLoadingFailed) return { ...state, ...payload }
      const { json, ...page } = payload
      const { orders, searchBarPlaceholder = '' } = json.result ?? {}
      return { ...state, ...page, orders, searchBarPlaceholder, isEmpty: false }
    })
    .addCase(ordersFound, (state, { payload }) => {
      if (payload.isLoadingFailed) return { ...state, ...payload }
      const { json, ...page } = payload
      return {
        ...state,
        ...page,
        orders: json.result?.orders,
        title: json.result?.screenTitle,
        isEmpty: false,
      }
    })
    .addCase(moreListed, (state, { payload: { json, ...page } }) => {
      const data = [...(state.orders?.data ?? []), ...(json.result?.orders?.data ?? [])]
      return { ...state, ...page, orders: { ...state.orders, data }, isEmpty: false }
    })
    .addCase(clearTessik, (state, { payload }) => ({
      ...state,
      orders: { ...state.orders, data: [...payload] },
    }))
    .addCase(showFilters, (state, { payload }) => ({ ...state, filters: { show: payload.boolean } }))
    .addCase(clearFilters, () => initial),
)
