/*
 * Holds the state of the voucher screen and the actions that change it. Each action carries just
 * the fields it changes, and the exported functions decide which fields belong together, so that a
 * page and its paging data arrive in one step. The reducer is built from the initial state and the
 * list of action types.
 */
import { createAction } from '@reduxjs/toolkit'
import { mergingReducer } from '../store/mergingReducer'
import type { VoucherList, VouchersResult } from './VoucherList'

type VouchersState = {
  readonly loading: boolean
  readonly loadingFailed: boolean
  readonly isLoadingMore: boolean
  readonly isMoreFailed: boolean
  readonly vouchers: readonly VoucherList[]
  /** While a voucher is being activated, the others can't be pressed. */
  readonly buttonCardDisabled: boolean
  readonly buttonMessage: string
  /** Where the last page began. */
  readonly offset: number
  readonly limit: number
  readonly showModal: boolean
  readonly hasMoreItems?: boolean
}

/**
 * Loading starts as true, so the first render shows the spinner and not an empty list.
 * hasMoreItems is left out, which keeps loadMore idle until a first page has come.
 */
const initial: VouchersState = {
  loading: true,
  loadingFailed: false,
  isLoadingMore: false,
  isMoreFailed: false,
  vouchers: [],
  buttonCardDisabled: false,
  buttonMessage: '',
  offset: 1,
  limit: 5,
  showModal: false,
}

const change = (name: string) => createAction<Partial<VouchersState>>(`VOUCHER/${name}`)
const loadingChanged = change('SET_LOADING')
const failureChanged = change('SET_LOADING_FAILED')
const loadingMoreChanged = change('SET_IS_LOADING_MORE')
const listed = change('SET_VOUCHERS')
const moreListed = change('ADD_VOUCHERS')
const activated = change('ACTIVE_VOUCHER')
const buttonsChanged = change('SET_BUTTON_CARD_DISABLED')
const limitChanged = change('SET_LIMIT')
const dialogChanged = change('SET_SHOW_MODAL')

export const setLoading = (loading: boolean) => loadingChanged({ loading })
export const setLoadingFailed = (loadingFailed: boolean) => failureChanged({ loadingFailed })
/**
 * Starting a page also clears the mark of an earlier failure.
 */
export const setIsLoadingMore = (isLoadingMore: boolean) =>
  loadingMoreChanged({ isLoadingMore, isMoreFailed: false })
/** The loaded pages stay, and the customer can retry. */
export const moreFailed = () => loadingMoreChanged({ isLoadingMore: false, isMoreFailed: true })
export const setButtonCardDisabled = (buttonCardDisabled: boolean) => buttonsChanged({ buttonCardDisabled })
export const setLimit = (limit: number) => limitChanged({ limit })
export const setShowModal = (showModal: boolean) => dialogChanged({ showModal })

/**
 * A full page suggests another one: with a limit of 5, a quantity of 5 gives true and 4 gives
 * false. A missing quantity counts as 0 and ends the paging.
 */
const hasMore = ({ quantity = 0 }: VouchersResult, limit: number) => quantity >= limit

/** Shows the first page, and restarts the paging. */
export const setVouchers = (result: VouchersResult, limit: number) =>
  listed({
    vouchers: result.vouchersList ?? [],
    loading: false,
    loadingFailed: false,
    hasMoreItems: hasMore(result, limit),
    isLoadingMore: false,
    isMoreFailed: false,
    offset: 1,
  })

/** Adds a further page, whose vouchers join the lists with the same position and id. */
export function addVouchers(
  result: VouchersResult,
  shown: readonly VoucherList[],
  limit: number,
  offset: number,
) {
  const added = result.vouchersList ?? []
  const hasMoreItems = hasMore(result, limit)
  // A page without vouchers leaves the lists and the offset as they are; only the paging flags
  // change.
  if (!added.some(({ values }) => values?.length)) return moreListed({ isLoadingMore: false, hasMoreItems })
  // Builds new lists instead of changing those in the store. A list whose counterpart has another
  // id stays as it was.
  const vouchers = shown.map((list, place) => {
    const more = added[place]
    // Where neither side has an id, the two undefined values match even if the page has no list at
    // this place, hence the fallback to an empty array.
    return more?.id === list.id
      ? { ...list, values: [...(list.values ?? []), ...(more?.values ?? [])] }
      : list
  })
  return moreListed({
    vouchers,
    loading: false,
    loadingFailed: false,
    hasMoreItems,
    isLoadingMore: false,
    offset,
  })
}

/** Confirms that a voucher can be used, and restarts the paging. */
export const activeVoucher = (buttonMessage: string, limit: number) =>
  activated({ showModal: true, buttonMessage, limit, hasMoreItems: true, offset: 1 })

/**
 * A new kind of action must be added to these arrays as well, since the reducer is given only the
 * types listed here.
 */
export const voucherReducer = mergingReducer(
  initial,
  [
    ...[loadingChanged, failureChanged, loadingMoreChanged, listed, moreListed],
    ...[activated, buttonsChanged, limitChanged, dialogChanged],
  ].map(({ type }) => type),
)
