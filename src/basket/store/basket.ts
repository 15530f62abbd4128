import { reducerOf } from './reducerOf'

export const BASKET_NO_NETWORK_CONNECTION_STATUS = 'BASKET_NO_NETWORK_CONNECTION_STATUS'
const BASKET_WITH_NETWORK_CONNECTION_STATUS = 'BASKET_WITH_NETWORK_CONNECTION_STATUS'
export const BASKET_NOT_CONNECTED = 'BASKET_NOT_CONNECTED'
export const BASKET_CONNECTED = 'BASKET_CONNECTED'

export const createBasketNotConnectedAction = () => ({ type: BASKET_NOT_CONNECTED })
export const createBasketConnectedAction = () => ({ type: BASKET_CONNECTED })

export const initialState: { status: string | null } = { status: null }

/** Whether the phone is connected. */
export const reducer = reducerOf(initialState, {
  [BASKET_NOT_CONNECTED]: () => ({ status: BASKET_NO_NETWORK_CONNECTION_STATUS }),
  [BASKET_CONNECTED]: () => ({ status: BASKET_WITH_NETWORK_CONNECTION_STATUS }),
})
