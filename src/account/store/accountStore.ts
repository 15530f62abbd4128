import { combineReducers, configureStore, createAction, type UnknownAction } from '@reduxjs/toolkit'
import { onCustomerChange } from '../../core/session'
import { exchangeCanceledReducer } from '../after_sales/afterSalesSlice'
import { orderDetailReducer } from '../order/orderDetailActions'
import { orderTrackingReducer } from '../tracking/trackingActions'
import { voucherReducer } from '../vouchers/voucherActions'
import { configsReducer } from './configsReducer'
import { orderReducer } from './orderReducer'

const slices = combineReducers({
  exchangeCanceledReducer,
  orderReducer,
  orderDetailReducer,
  orderTrackingReducer,
  voucherReducer,
  configsReducer,
})
export type AccountState = ReturnType<typeof slices>

const customerChanged = createAction('ACCOUNT/CUSTOMER_CHANGED')

/** Nobody sees what the store held of another customer. */
const reducer = (state: AccountState | undefined, action: UnknownAction) =>
  slices(customerChanged.match(action) ? undefined : state, action)

let made: ReturnType<typeof createStore> | undefined

/** The one store of the account's screens. */
export const accountStore = () => (made ??= createStore())

function createStore() {
  const store = configureStore({
    reducer,
    middleware: (usual) =>
      usual({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }),
  })
  onCustomerChange(() => store.dispatch(customerChanged()))
  return store
}
