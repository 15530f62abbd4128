import { useState } from 'react'
import { orElse } from '../../core/failures'
import { createRunner } from '../../core/loading'
import { findVehicle } from '../vehicles/findVehicle'
import type { Owner, VehicleChoice } from '../vehicles/vehicle'
import { rememberVehicle, vehicleMemory } from '../vehicles/vehicleMemory'
import { allVehicles, useGarage } from './useGarage'
import { useChosenElsewhere } from './useChosenElsewhere'
import { useDialog } from './useDialog'
import { useForEach } from './useForEach'
import { ownerKey } from './useOwner'
import type { GarageHost } from './useMiniGarage'

/** The garage as a block of a page, and what it shows in place of the chosen vehicle's parts. */
export function useGarageTabs(
  credentials: Owner | undefined,
  fipeCode: string | undefined,
  isCompatible: GarageHost['onPressSeeCompatibility'],
) {
  const vehicles = useGarage(credentials)
  const [instead, setInstead] = useState<'form' | 'warning'>()
  const [verdicts] = useState(() => createRunner(setInstead))
  const dialog = useDialog<'vehicles'>()
  useForEach(ownerKey(credentials), () => void vehicles.load({}, credentials))
  // Another widget of the page may have chosen a vehicle that isn't spoken of here yet.
  useForEach(fipeCode, () => {
    if (fipeCode === vehicles.garage?.selected?.fipeCode) return
    setInstead(undefined)
    void vehicles.load({ fipeCode })
  })

  useChosenElsewhere(() => {
    if (!fipeCode) void vehicles.load()
  })

  /** Shows the parts for a vehicle, and has the page list its own for it. */
  async function choose(id: string) {
    const verdict = verdicts.begin()
    const loaded = await vehicles.load({ selectedVehicle: id })
    if (!loaded?.selected) return
    dialog.hide()
    const { fipeCode, measurements } = loaded.selected
    await isCompatible({ fipeCode, measurements, applyFilter: true }).catch(() => verdict.write('warning'))
  }

  async function remove(id: string) {
    if (await vehicles.remove(id)) await vehicles.load()
  }

  /** Says whether there is such a vehicle. */
  const consult = (choice: VehicleChoice) =>
    orElse('getVehicle error', false, async () => {
      const vehicle = await findVehicle(choice)
      if (vehicles.hasLeft()) return true
      if (allVehicles(vehicles.garage).every(({ _id }) => _id !== vehicle._id))
        await rememberVehicle(vehicle._id)
      await vehicleMemory.select(vehicle)
      await vehicles.load()
      setInstead(undefined)
      return true
    })

  async function logIn() {
    const owner = await vehicles.logIn()
    if (owner) await vehicles.load({}, owner)
  }

  return { vehicles, instead, setInstead, dialog, choose, remove, consult, logIn }
}
