import { createAction } from '@reduxjs/toolkit'

/** Tells that another offer is the one to buy, as the customer's choice changed. */
export const selectSku = createAction('SELECT_SKU')
