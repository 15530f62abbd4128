import { createAction } from '@reduxjs/toolkit'

/** Reports that the customer's choice has led to another offer. */
export const selectSku = createAction('SELECT_SKU')
