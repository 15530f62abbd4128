import { createAction } from '@reduxjs/toolkit'
import type { Answer } from '../session/requests'
import { mergingReducer } from '../store/mergingReducer'
import type { OrderDetail } from './OrderDetail'

type DetailState = {
  readonly isLoading: boolean
  readonly isLoadingFailed: boolean
  readonly productSelected: unknown
  /** Holds the loaded order; empty until then. */
  readonly orderDetail: readonly OrderDetail[]
}

const initial: DetailState = {
  isLoading: true,
  productSelected: null,
  isLoadingFailed: false,
  orderDetail: [],
}

const detailChanged = createAction<Partial<DetailState>>('ORDER_DETAIL/GET_ORDER_DETAIL')

/** Shows an answer if anything of the order can be drawn; otherwise loading has failed. */
export function getOrderDetail({ success, result }: Answer<OrderDetail> = {}) {
  return success && result && saysAnything(drawnOf(result))
    ? detailChanged({ orderDetail: [result], isLoadingFailed: false, isLoading: false })
    : detailChanged({ isLoadingFailed: true, isLoading: false })
}

function drawnOf({ productSelected, productSelectedLoading, session, ...summary }: OrderDetail) {
  const { subtitle, images, summaries } = productSelected || productSelectedLoading ? {} : summary
  return [subtitle, images, summaries, session?.items]
}

/** Whether a value contains any text, at any depth. */
const saysAnything = (value: unknown): boolean =>
  value && typeof value === 'object' ? Object.values(value).some(saysAnything) : Boolean(value)

/** A new load clears the previous order and failure. */
export const setLoading = createAction('ORDER_DETAIL/SET_LOADING', (isLoading: boolean) => ({
  payload: { isLoading, ...(isLoading && { isLoadingFailed: false, orderDetail: [] }) },
}))

export const orderDetailReducer = mergingReducer(initial, [detailChanged.type, setLoading.type])
