import { useState } from 'react'
import { orElse } from '../../core/failures'
import { createRunner } from '../../core/loading'
import { loadGarage, type GarageWish } from '../vehicles/loadGarage'
import { loadSavedGarage } from '../vehicles/loadSavedGarage'
import type { Garage, Owner, Vehicle } from '../vehicles/vehicle'
import { vehicleApi } from '../vehicles/vehicleApi'
import { vehicleMemory } from '../vehicles/vehicleMemory'
import type { NoticeKind } from './GarageNotice'
import { isKnown, useOwner } from './useOwner'

/** A customer's garage for a widget to show and change. */
export function useGarage(credentials?: Owner, { onRefused, savedOnly }: GarageSettings = {}) {
  const { owner, logIn, hasLeft } = useOwner(credentials)
  const [garage, setGarage] = useState<Garage>()
  const [shownTo, setShownTo] = useState<Owner['id']>()
  const [hasFailed, setFailed] = useState(false)
  const [notice, setNotice] = useState<NoticeKind>()
  const [loads] = useState(() => createRunner(setGarage))

  /** The garage, once it shows; nothing when that fails, or when a newer one shows already. */
  async function load(wish?: GarageWish, whose = owner) {
    if (hasLeft(whose)) return undefined
    const { write, isCurrent } = loads.begin()
    // Whoever follows a customer sees nothing of theirs meanwhile.
    if (shownTo && whose.id !== shownTo) setGarage(undefined)
    const loaded = await orElse('loadGarage error', undefined, () =>
      (savedOnly ? loadSavedGarage : loadGarage)(whose, wish),
    )
    if (!isCurrent()) return undefined
    setFailed(!loaded)
    if (!loaded) return undefined
    write(loaded)
    setShownTo(whose.id)
    if (!savedOnly) keepSelected(loaded.selected)
    return loaded
  }

  /** Puts a vehicle into the customer's garage, after a login where one is missing; says whether it is there. */
  async function save(id: string, wish: GarageWish = {}) {
    const whose = await logIn()
    if (!whose) {
      onRefused?.()
      return false
    }
    const isSaved = await succeeds('addVehicle error', () => vehicleApi.garage(whose).addVehicle(id))
    if (hasLeft(whose)) return false
    setNotice(isSaved ? 'saved' : 'notSaved')
    if (isSaved) await load(wish, whose)
    return isSaved
  }

  /** Takes a vehicle out of the garage; says whether it is gone. */
  async function remove(id: string) {
    if (!isKnown(owner)) return false
    const isGone = await succeeds('removeVehicle error', () => vehicleApi.garage(owner).removeVehicle(id))
    if (hasLeft(owner)) return false
    if (isGone) await orElse('garage.selectedVehicle error', undefined, () => forgetSelected(id))
    setNotice(isGone ? 'removed' : 'notRemoved')
    return isGone
  }

  /** The same, and the next vehicle takes the place of the chosen one. */
  async function removeAndGoOn(id: string) {
    if (!(await remove(id)) || !garage) return false
    const rest = garage.vehicles.filter(({ _id }) => _id !== id)
    const selected = garage.selected?._id === id ? rest[0] : garage.selected
    // A load that is on its way may still bring the vehicle.
    loads.begin().write({ ...garage, vehicles: rest, selected })
    await orElse('garage.selectedVehicle error', undefined, () => vehicleMemory.select(selected))
    return true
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
    removeAndGoOn,
    notice,
    hideNotice: () => setNotice(undefined),
  }
}

type GarageSettings = {
  /** What follows when a login that saving takes was refused. */
  onRefused?: () => void
  /** Leaves out the vehicles that were only looked at, and what other pages speak of stays until one is chosen. */
  savedOnly?: boolean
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
