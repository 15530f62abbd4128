import type { ProductCellRecord } from '../../core/api'
import { isYetToCome } from '../../core/formats'

export const isInStock = ({ stock }: Pick<ProductCellRecord, 'stock'>) => stock === 'true'

export const isUsed = ({ conditions }: Pick<ProductCellRecord, 'conditions'>) =>
  Boolean(conditions?.includes('USED'))

/** Whether a product can be ordered before its launch. */
export const isPreSale = ({ stock, launchingAt }: Pick<ProductCellRecord, 'stock' | 'launchingAt'>) =>
  Boolean(launchingAt && isInStock({ stock }) && isYetToCome(launchingAt))

/** Whether the price is the one for subscribers. */
export const isSubscriberPrice = ({ prime }: Pick<ProductCellRecord, 'prime'>) =>
  Boolean(prime?.rpPrime || prime?.xpPrime)
