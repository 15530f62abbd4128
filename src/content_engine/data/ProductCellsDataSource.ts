import { BFFService } from '../../core/api'

/** The cells of products in the order of their ids, priced for a payment option where one is preferred. */
export const ProductCellsDataSource = (productIds: string[], preferredPaymentOption = '') =>
  new BFFService('home').fetchProductCells(productIds, null, null, preferredPaymentOption)
