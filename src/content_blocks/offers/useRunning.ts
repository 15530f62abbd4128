import type { ProductCellRecord } from '../../core/api'
import { readDate } from '../../core/formats'
import { useNow } from '../../core/timing'

/** Those of the offers that haven't ended; one leaves as soon as its end comes. */
export function useRunning(offers: readonly ProductCellRecord[] | null | undefined) {
  const now = useNow((offers ?? []).map(({ finalDate }) => finalDate))
  return (offers ?? []).filter(({ finalDate }) => !finalDate || !(readDate(finalDate).valueOf() <= now))
}
