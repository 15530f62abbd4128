import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { exchangeCanceledReducer } from '../after_sales/afterSalesSlice'
import { orderDetailReducer } from '../order/orderDetailActions'
import { orderTrackingReducer } from '../tracking/trackingActions'
import { voucherReducer } from '../vouchers/voucherActions'
import { configsReducer } from './configsReducer'
import { orderReducer } from './orderReducer'

const reducer = combineReducers({
  exchangeCanceledReducer,
  orderReducer,
  orderDetailReducer,
  orderTrackingReducer,
  voucherReducer,
  configsReducer,
})
export type AccountState = ReturnType<typeof reducer>

/** Each opened screen has a store of its own, so that those below keep their content. */
export const createAccountStore = () =>
  configureStore({
    reducer,
    middleware: (usual) =>
      usual({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }),
  })
