import { useState } from 'react'
import { orElse } from '../../core/failures'
import { createRunner } from '../../core/loading'
import { findVehicle } from '../vehicles/findVehicle'
import type { GarageWish } from '../vehicles/loadGarage'
import type { Owner, Vehicle, VehicleChoice } from '../vehicles/vehicle'
import { rememberVehicle } from '../vehicles/vehicleMemory'
import type { AlertType } from './alertTexts'
import { useGarage } from './useGarage'
import { useChosenElsewhere } from './useChosenElsewhere'
import { useDialog } from './useDialog'
import { useForEach } from './useForEach'
import { ownerKey } from './useOwner'

/** The garage above a listing or a product, and what its host says of the chosen vehicle. */
export function useMiniGarage(host: GarageHost) {
  const { credentials, loadOnMount = true, genericCategory, fipeCode, hasSelectedVehicle } = host
  const vehicles = useGarage(credentials)
  const [alertType, setAlertType] = useState<AlertType>()
  const dialog = useDialog<'vehicles'>()
  const [verdicts] = useState(() => createRunner(setAlertType))

  /**
   * Loads the garage and shows the verdict on its vehicle; returns false if there is none, or if a newer request has
   * replaced this one.
   */
  async function show(wish: GarageWish, judge: Judge, owner?: Owner) {
    const verdict = verdicts.begin()
    const loaded = await vehicles.load(wish, owner)
    const type = loaded && (await judge(loaded.selected))
    if (!type || !verdict.isCurrent()) return false
    verdict.write(type)
    return true
  }
  const ask = (applyFilter: boolean) => (vehicle?: Vehicle) =>
    vehicle
      ? judgeVehicle(host.onPressSeeCompatibility, vehicle, applyFilter)
      : Promise.resolve('choose' as const)

  function start(owner = vehicles.owner) {
    const judge = genericCategory ? () => Promise.resolve('genericProduct' as const) : ask(false)
    void show({ fipeCode, hasSelectedVehicle, defaultValue: false }, judge, owner)
  }
  useForEach(loadOnMount ? ownerKey(credentials) : undefined, () => start(credentials))
  // Another widget may narrow the page to a vehicle that isn't spoken of here yet.
  useForEach(loadOnMount ? fipeCode : undefined, () => {
    if (fipeCode !== vehicles.garage?.selected?.fipeCode) start()
  })

  useChosenElsewhere(() => {
    if (loadOnMount && !fipeCode) start()
  })

  async function choose(id?: string, owner?: Owner) {
    if (await show({ selectedVehicle: id }, ask(true), owner)) dialog.hide()
  }

  /** Says whether there is such a vehicle. */
  const consult = (choice: VehicleChoice, isToSave: boolean) =>
    orElse('saveCar error', false, async () => {
      const owner = isToSave ? await vehicles.logIn() : undefined
      if (isToSave && !owner) return true
      const { _id } = await findVehicle(choice)
      if (vehicles.hasLeft()) return true
      await (owner ? vehicles.saveNamed(owner, _id) : rememberVehicle(_id))
      await choose(_id, owner)
      return true
    })

  function removeFilter() {
    verdicts.begin().write('choose')
    vehicles.setGarage((garage) => garage && { ...garage, selected: undefined })
    host.onPressRemoveFilter?.()
  }

  async function remove(id: string) {
    const isSelected = vehicles.garage?.selected?._id === id
    const verdict = verdicts.current()
    if (!(await vehicles.remove(id))) return
    // Another vehicle may have been chosen meanwhile.
    if (isSelected && verdict.isCurrent()) removeFilter()
    await vehicles.load({ defaultValue: false })
  }

  // The customer may have cleared the vehicle's filter with the page's others.
  const shown = alertType === 'compatible' && hasSelectedVehicle === false ? 'choose' : alertType
  return { alertType: shown, dialog, vehicles, start, choose, consult, removeFilter, remove }
}

export type GarageHost = {
  credentials?: Owner
  /** False while it isn't known yet who is logged in. */
  loadOnMount?: boolean
  /** The page's products are for any vehicle. */
  genericCategory?: boolean
  /** The vehicle that the page shows products of. */
  fipeCode?: string
  /** False when the page speaks of no vehicle yet, whatever was chosen elsewhere. */
  hasSelectedVehicle?: boolean
  /** Whether a vehicle fits the page. A misfit rejects with its `errorType`; null leaves it open. */
  onPressSeeCompatibility: (question: VehicleQuestion) => Promise<{ compatibility?: unknown } | void>
  /** The page is to show products for all vehicles again. */
  onPressRemoveFilter?: () => void
}
type VehicleQuestion = Pick<Vehicle, 'fipeCode' | 'measurements'> & {
  /** Narrow the page to the vehicle, and don't just judge what it shows. */
  applyFilter: boolean
}

type Judge = (vehicle?: Vehicle) => Promise<AlertType>

async function judgeVehicle(
  isCompatible: GarageHost['onPressSeeCompatibility'],
  { fipeCode, measurements }: Vehicle,
  applyFilter: boolean,
): Promise<AlertType> {
  try {
    const answer = await isCompatible({ fipeCode, measurements, applyFilter })
    return answer?.compatibility === null ? 'choose' : 'compatible'
  } catch (misfit) {
    return (misfit as { errorType?: AlertType }).errorType ?? 'incompatible'
  }
}
