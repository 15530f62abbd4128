import { createSlice } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import { primeGet, primeGetSubscription, type Plan, type Subscription } from './primeRequests'

export type PrimeState = { data: Plan; subscriptionUser: Subscription; pending: object }
const initialState: PrimeState = { data: {}, subscriptionUser: {}, pending: {} }

export const { reducer: primeReducer } = createSlice({
  name: 'prime',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    followRequest(builder, primeGet)
    followRequest(builder, primeGetSubscription)
  },
})
