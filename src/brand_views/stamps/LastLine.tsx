import { InternationalStamp } from './InternationalStamp'
import { PickupStamp } from './PickupStamp'
import type { StampProps } from './StampProps'

/** The one stamp under a product's price: pick-up comes before "internacional", and the subscription hides both. */
export function LastLine({ product, style }: StampProps) {
  if (product?.prime?.primeIncluded) return null
  const isPickup = product?.pickupStoreExclusive || product?.pickupStoreIncluded
  const Stamp = isPickup ? PickupStamp : InternationalStamp
  return <Stamp product={product} style={style} />
}
