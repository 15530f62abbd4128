/*
 * Keeps the plan and the subscription in the store. The slice has no actions of its own and
 * changes through the two requests it follows.
 */
import { createSlice } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import type { PrimeState } from './primeRecords'
import { primeGet, primeGetSubscription } from './primeRequests'

const initialState: PrimeState = { data: {}, subscriptionUser: {}, pending: {} }

export const { reducer: primeReducer } = createSlice({
  name: 'prime',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    // Without a flag `pending` stays empty, and of a request's phases only success changes the
    // slice.
    followRequest(builder, primeGet)
    followRequest(builder, primeGetSubscription)
  },
})
