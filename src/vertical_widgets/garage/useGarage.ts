import { useState } from 'react'
import { orElse } from '../../core/failures'
import { createRunner } from '../../core/loading'
import { loadGarage, type GarageWish } from '../services/loadGarage'
import type { Garage, Owner, Vehicle } from '../services/vehicle'
import { vehicleApi } from '../services/vehicleApi'
import { vehicleMemory } from '../services/vehicleMemory'
import type { NoticeKind } from './GarageNotice'
import { isKnown, useOwner } from './useOwner'

/** A customer's garage for a widget to show and change. */
export function useGarage(credentials?: Owner, onRefused: () => void = () => undefined) {
  const { owner, logIn } = useOwner(credentials)
  const [garage, setGarage] = useState<Garage>()
  const [hasFailed, setFailed] = useState(false)
  const [notice, setNotice] = useState<NoticeKind>()
  const [loads] = useState(() => createRunner(setGarage))

  /** The garage, once it shows; nothing when that fails, or when a newer one shows already. */
  async function load(wish?: GarageWish, whose = owner) {
    const { write, isCurrent } = loads.begin()
    const loaded = await orElse('loadGarage error', undefined, () => loadGarage(whose, wish))
    if (!isCurrent()) return undefined
    setFailed(!loaded)
    if (!loaded) return undefined
    write(loaded)
    keepSelected(loaded.selected)
    return loaded
  }

  /** Moves a vehicle that was only looked at into the customer's garage, after a login where one is missing. */
  async function save(id: string) {
    const whose = await logIn()
    if (!whose) return onRefused()
    const isSaved = await succeeds('addVehicle error', () => vehicleApi.garage(whose).addVehicle(id))
    setNotice(isSaved ? 'saved' : 'notSaved')
    if (isSaved) await load({}, whose)
  }

  /** Takes a vehicle out of the garage; says whether it is gone. */
  async function remove(id: string) {
    if (!isKnown(owner)) return false
    const isGone = await succeeds('removeVehicle error', () => vehicleApi.garage(owner).removeVehicle(id))
    if (isGone) await orElse('garage.selectedVehicle error', undefined, () => forgetSelected(id))
    setNotice(isGone ? 'removed' : 'notRemoved')
    return isGone
  }

  return {
    garage,
    setGarage,
    /** The last load failed; what was there before still shows. */
    hasFailed,
    owner,
    logIn,
    load,
    save,
    remove,
    notice,
    hideNotice: () => setNotice(undefined),
  }
}

export type Vehicles = ReturnType<typeof useGarage>

export const allVehicles = (garage?: Garage) => (garage ? [...garage.vehicles, ...garage.history] : [])
export const hasVehicles = (garage?: Garage): garage is Garage => allVehicles(garage).length > 0

/** Nobody waits for what the phone keeps, and a full storage spoils nothing else. */
const keepSelected = (vehicle?: Vehicle) =>
  vehicle && void orElse('garage.selectedVehicle error', undefined, () => vehicleMemory.select(vehicle))

/** No page goes on speaking of a vehicle that was taken out. */
async function forgetSelected(id: string) {
  if ((await vehicleMemory.selected())?._id === id) await vehicleMemory.select(undefined)
}

/** Whether an operation went through; a failure is logged. */
export const succeeds = (label: string, run: () => Promise<unknown>) =>
  orElse(label, false, async () => {
    await run()
    return true
  })
