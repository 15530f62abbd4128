import type { BrandKey } from '../../core/brand'

/** Whether used offers show beside the new ones, for the customer to choose a condition. */
export const showsUsedOffers: Record<BrandKey, boolean> = {
  ovra: false,
  teka: false,
  pilo: false,
  vrun: true,
}
