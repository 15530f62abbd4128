import { reducerOf } from './reducerOf'

export const INSTALLMENT_SELECTED = 'INSTALLMENT_SELECTED'
export const INSERTED_SECURITY_CODE = 'INSERTED_SECURITY_CODE'

export const initialState = { installmentQuantity: 1, securityCode: '' }

export const createInstallmentSelectionAction = (quantity: number) => ({
  type: INSTALLMENT_SELECTED,
  payload: quantity,
})
/** An empty text clears the card's code; it may not outlive its use. */
export const createSecurityCodeInsertedAction = (code: string) => ({
  type: INSERTED_SECURITY_CODE,
  payload: code,
})

/** What the customer types and chooses to pay. */
export const reducer = reducerOf(initialState, {
  [INSTALLMENT_SELECTED]: (payment, installmentQuantity: number) => ({ ...payment, installmentQuantity }),
  [INSERTED_SECURITY_CODE]: (payment, securityCode: string) => ({ ...payment, securityCode }),
})
