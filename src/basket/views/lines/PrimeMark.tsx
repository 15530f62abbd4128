import type { DrawingSize } from '../../texts/drawings'
import { getLocale } from '../../texts/getLocale'
import { useBasketState } from '../../store/useBasketState'

/** The subscription's mark. */
export function PrimeMark(size: DrawingSize) {
  const { config } = useBasketState()
  const { icons } = getLocale()
  const Mark = config.enableOvraPlus ? icons.ovra_plus : icons.prime
  return Mark ? <Mark {...size} /> : null
}
