import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import type { Market, MarketType } from './marketRecords'
import { requestList, storeGetDeliveryDate, storeGetTypes } from './storeRequests'

export type StoreState = {
  /** None until the partner has told them. */
  list?: Market[]
  /** The place that they deliver to. */
  listPlace?: string
  /** The version of the list, as the gateway marks it. */
  integrityKey?: string
  types: MarketType[]
  /** The chosen type; 0 stands for all. */
  currentType: number
  /** 0 is delivery, 1 is pick-up in the store. */
  currentDelivery: number
  pending: { list?: boolean; type?: boolean }
}
const initialState: StoreState = { types: [], currentType: 0, currentDelivery: 0, pending: {} }

export const { actions: storeActions, reducer: storeReducer } = createSlice({
  name: 'store',
  initialState,
  reducers: {
    storeSelectedCurrentType: (store, { payload: currentType }: PayloadAction<number>) => ({
      ...store,
      currentType,
    }),
    storeSelectedCurrentDeliveryType: (store, { payload: currentDelivery }: PayloadAction<number>) => ({
      ...store,
      currentDelivery,
    }),
  },
  extraReducers: (builder) => {
    followRequest(builder, requestList, 'list')
    followRequest(builder, storeGetTypes, 'type')
    followRequest(builder, storeGetDeliveryDate)
  },
})
