import type { ProductCellRecord } from '../../core/api'
import { readDate } from '../../core/formats'

export const isInStock = ({ stock }: Pick<ProductCellRecord, 'stock'>) => stock === 'true'

export const isUsed = ({ conditions }: Pick<ProductCellRecord, 'conditions'>) =>
  Boolean(conditions?.includes('USED'))

/** Whether a product can be ordered before its launch; a launch that can't be read counts as still to come. */
export function isPreSale({ stock, launchingAt }: Pick<ProductCellRecord, 'stock' | 'launchingAt'>) {
  if (!launchingAt || !isInStock({ stock })) return false
  return !(readDate(launchingAt).valueOf() < Date.now())
}

/** Whether the price is the one for subscribers. */
export const isSubscriberPrice = ({ prime }: Pick<ProductCellRecord, 'prime'>) =>
  Boolean(prime?.rpPrime || prime?.xpPrime)
