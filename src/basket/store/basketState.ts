import { combineReducers } from '@reduxjs/toolkit'
import { reducer as appDomain } from './appDomain'
import { reducer as basket } from './basket'
import { reducer as basketDomain } from './basketDomain'
import { reducer as config } from './config'
import { reducer as continueButton } from './continueButton'
import { reducer as customer } from './customer'
import { reducer as freight } from './freight'
import { reducer as freightDomain } from './freightDomain'
import { reducer as modal } from './modal'
import { reducer as payment } from './payment'
import { reducer as paymentDomain } from './paymentDomain'
import { reducer as staticContent } from './staticContent'

export const basketRootReducer = combineReducers({
  freight,
  config,
  continueButton,
  basketDomain,
  freightDomain,
  modal,
  basket,
  staticContent,
  appDomain,
  customer,
  payment,
  paymentDomain,
})
/** All that the basket's store holds. */
export type BasketState = ReturnType<typeof basketRootReducer>
