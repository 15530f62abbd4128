import { configureStore, Tuple } from '@reduxjs/toolkit'
import { basketRootReducer } from './basketState'
import { createMetricsMiddleware } from './metricsMiddleware'

export { basketRootReducer, type BasketState } from './basketState'

/** The basket's one store. It lives as long as the process, whichever basket is open. */
export const basketStore = configureStore({
  reducer: basketRootReducer,
  middleware: () => new Tuple(createMetricsMiddleware()),
  devTools: false,
})
