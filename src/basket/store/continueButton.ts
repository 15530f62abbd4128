import { reducerOf } from './reducerOf'

export const BUY_BUTTON_CLICKED = 'BUY_BUTTON_CLICKED'
export const BUY_BUTTON_ENABLED = 'BUY_BUTTON_ENABLED'

export const initialState = { isUserProceedingToCheckout: false }

/** Whether the customer is on the way to the checkout. */
export const reducer = reducerOf(initialState, {
  [BUY_BUTTON_CLICKED]: () => ({ isUserProceedingToCheckout: true }),
  [BUY_BUTTON_ENABLED]: () => ({ isUserProceedingToCheckout: false }),
})
