import { createAction } from '@reduxjs/toolkit'

/** Another customer, or nobody, takes over: whatever belonged to the one before goes. */
export const customerChanged = createAction('CUSTOMER_CHANGED')
