import { getLocale } from '../../texts/getLocale'
import { useBasketState } from '../../store/useBasketState'

/** The subscription's mark. */
export function PrimeMark() {
  const { config } = useBasketState()
  const { icons } = getLocale()
  const Mark = config.enableOvraPlus ? icons.ovra_plus : icons.prime
  return Mark ? <Mark /> : null
}
