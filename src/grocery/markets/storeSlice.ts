/*
 * Holds the market list, its types and the customer's choices, and merges in what the requests
 * bring.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import type { StoreState } from './marketRecords'
import { requestList, storeGetDeliveryDate, storeGetTypes } from './storeRequests'

/**
 * Without list and types, and with nothing in pending, marketsStatus says "loading" before the
 * first request.
 */
const initialState: StoreState = { currentType: 0, currentDelivery: 0, pending: {} }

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
    followRequest(builder, storeGetDeliveryDate)
    // After a failure the known types stay, or an empty list stands in, so that loaded markets
    // become ready without names from the partner.
    builder
      .addCase(storeGetTypes.success, (store, { payload }) => ({ ...store, ...payload }))
      .addCase(storeGetTypes.error, (store) => ({ ...store, types: store.types ?? [] }))
  },
})
