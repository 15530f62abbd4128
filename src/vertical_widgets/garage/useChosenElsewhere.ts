import { useRef } from 'react'
import { orElse } from '../../core/failures'
import { useIsUncovered } from '../../core/shell'
import { vehicleMemory } from '../vehicles/vehicleMemory'
import { useForEach } from './useForEach'

/** Runs when the customer comes back to the page from one where another vehicle was chosen. */
export function useChosenElsewhere(run: () => void) {
  const isInFront = useIsUncovered()
  const left = useRef<Promise<string | undefined>>(undefined)
  useForEach(isInFront ? 'in front' : 'covered', () => {
    const now = orElse(
      'garage.selectedVehicle error',
      undefined,
      async () => (await vehicleMemory.selected())?._id,
    )
    const before = left.current
    left.current = isInFront ? undefined : now
    if (isInFront && before) void Promise.all([before, now]).then(([one, other]) => one !== other && run())
  })
}
