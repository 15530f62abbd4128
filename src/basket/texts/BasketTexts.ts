import type { BrandKey } from '../../core/brand'
import type { baseTexts, TextsByCode } from './baseTexts'

/** All texts and icons of the basket, for one brand. */
export type BasketTexts = typeof baseTexts & {
  brand?: BrandKey
  /** Stands before the delivery time of an order that is picked up in a store. */
  freightMessagePrefix?: string
  freight: { pickUpInStore?: string; storeListTitle?: string; dontHavePickUpInStore?: string }
  sfs: { receiveToday?: string }
  freeProduct?: string
  acceptPrimeModal?: string
  refusePrimeModal?: string
  backToBasket?: string
  prime?: string
  primeTrial?: string
  whatIsPrime?: string
  primeTrialShort?: string
  conditionsTag?: TextsByCode
}

/** A brand's own texts, which override or extend the common ones. */
export type BrandTexts = Own<BasketTexts>
type Own<T> = T extends string | ((...given: never[]) => unknown) ? T : { [Key in keyof T]?: Own<T[Key]> }
