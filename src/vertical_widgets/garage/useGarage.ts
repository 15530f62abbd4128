import { useState } from 'react'
import { orElse } from '../../core/failures'
import { loadGarage, type GarageWish } from '../services/loadGarage'
import type { Garage, Owner } from '../services/vehicle'
import { vehicleApi } from '../services/vehicleApi'
import { vehicleMemory } from '../services/vehicleMemory'
import type { NoticeKind } from './GarageNotice'
import { isKnown, useOwner } from './useOwner'
import { useNewest } from './useNewest'

/** A customer's garage for a widget to show and change. */
export function useGarage(credentials?: Owner, onRefused: () => void = () => undefined) {
  const { owner, logIn } = useOwner(credentials)
  const [garage, setGarage] = useState<Garage>()
  const [notice, setNotice] = useState<NoticeKind>()
  const begin = useNewest()

  /** The garage, once it shows; nothing when something newer is on its way. */
  async function load(wish?: GarageWish, whose = owner) {
    const isNewest = begin()
    const loaded = await loadGarage(whose, wish)
    if (!isNewest()) return undefined
    setGarage(loaded)
    const { selected } = loaded
    if (selected) void orElse('garage.selectedVehicle error', undefined, () => vehicleMemory.select(selected))
    return loaded
  }

  /** Moves a vehicle that was only looked at into the customer's garage, after a login where one is missing. */
  async function save(id: string) {
    const whose = await logIn()
    if (!whose) return onRefused()
    const isSaved = await succeeds('addVehicle error', () => vehicleApi.garage(whose).addVehicle(id))
    setNotice(isSaved ? 'saved' : 'notSaved')
    if (isSaved) await succeeds('loadGarage error', () => load({}, whose))
  }

  /** Takes a vehicle out of the garage; says whether it is gone. */
  async function remove(id: string) {
    if (!isKnown(owner)) return false
    const isGone = await succeeds('removeVehicle error', () => vehicleApi.garage(owner).removeVehicle(id))
    setNotice(isGone ? 'removed' : 'notRemoved')
    return isGone
  }

  return {
    garage,
    setGarage,
    owner,
    logIn,
    load,
    save,
    remove,
    notice,
    hideNotice: () => setNotice(undefined),
  }
}

const succeeds = (label: string, run: () => Promise<unknown>) =>
  orElse(label, false, async () => {
    await run()
    return true
  })
