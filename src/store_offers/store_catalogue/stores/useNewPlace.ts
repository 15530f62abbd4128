import { useRef } from 'react'
import { useCatalogue } from '../state/KelmStore'
import type { NearbyStore, SourceLocation } from '../state/records'

/** Reports the stores that were found after the customer went on to another postal code. */
export function useNewPlace(report: (stores: NearbyStore[], location: SourceLocation) => void) {
  const location = useCatalogue(({ selectedSourceLocation }) => selectedSourceLocation)
  const before = useRef(location)
  return (stores: NearbyStore[]) => {
    const former = before.current
    before.current = location
    if (location?.cep && former?.cep && former.cep !== location.cep) report(stores, location)
  }
}
