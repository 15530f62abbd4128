/*
 * Chooses the subscription's logo by the basket's configuration and the locale's icons, and draws
 * it in the size given.
 */
import type { DrawingSize } from '../../texts/drawings'
import { getLocale } from '../../texts/getLocale'
import { useBasketState } from '../../store/useBasketState'

/** The subscription's logo, if the brand has one. */
export const PrimeMark = (size: DrawingSize) => usePrimeMark()?.(size) ?? null

/**
 * Returns the drawing itself or nothing, so that `LineName` can ask whether there is a mark
 * without rendering one.
 */
export function usePrimeMark() {
  const { config } = useBasketState()
  const { icons } = getLocale()
  return config.enableOvraPlus ? icons.ovra_plus : icons.prime
}
