import { createAction } from '@reduxjs/toolkit'
import { reducerOf } from './reducerOf'

export const INSTALLMENT_SELECTED = 'INSTALLMENT_SELECTED'
export const INSERTED_SECURITY_CODE = 'INSERTED_SECURITY_CODE'

export const initialState = { installmentQuantity: 1, securityCode: '' }

export const createInstallmentSelectionAction = createAction<number>(INSTALLMENT_SELECTED)
/** An empty text removes the card's security code, which must not be kept longer than needed. */
export const createSecurityCodeInsertedAction = createAction<string>(INSERTED_SECURITY_CODE)

/** What the customer types and chooses to pay. */
export const reducer = reducerOf(initialState, {
  [INSTALLMENT_SELECTED]: (payment, installmentQuantity: number) => ({ ...payment, installmentQuantity }),
  [INSERTED_SECURITY_CODE]: (payment, securityCode: string) => ({ ...payment, securityCode }),
})
