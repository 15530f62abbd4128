import { createAction } from '@reduxjs/toolkit'

/** Another customer has logged in, or nobody is logged in any more. All data of the previous customer is discarded. */
export const customerChanged = createAction('CUSTOMER_CHANGED')
