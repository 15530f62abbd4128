import { useEffect, useEffectEvent, useState } from 'react'
import { orElse } from '../../core/failures'
import { findVehicle } from '../services/findVehicle'
import type { GarageWish } from '../services/loadGarage'
import type { Owner, Vehicle, VehicleChoice } from '../services/vehicle'
import { rememberVehicle } from '../services/vehicleMemory'
import type { AlertType } from './alertTexts'
import { useGarage } from './useGarage'
import { useNewest } from './useNewest'

/** The garage above a listing or a product, and what its host says of the chosen vehicle. */
export function useMiniGarage(host: GarageHost) {
  const { credentials, loadOnMount = true, genericCategory, fipeCode, hasSelectedVehicle } = host
  const vehicles = useGarage(credentials)
  const [alertType, setAlertType] = useState<AlertType | 'placeholder' | 'failed'>('placeholder')
  const [isChoosing, setChoosing] = useState(false)
  const begin = useNewest()

  async function show(wish: GarageWish, judge: (vehicle?: Vehicle) => Promise<AlertType | undefined>) {
    const isNewest = begin()
    const loaded = await vehicles.load(wish)
    const type = loaded && (await judge(loaded.selected))
    if (!type || !isNewest()) return
    setAlertType(type)
    setChoosing(false)
  }
  const ask = (applyFilter: boolean) => (vehicle?: Vehicle) =>
    vehicle
      ? judgeVehicle(host.onPressSeeCompatibility, vehicle, applyFilter)
      : Promise.resolve('choose' as const)

  async function start() {
    const judge = genericCategory ? () => Promise.resolve('genericProduct' as const) : ask(false)
    const wish = { fipeCode, hasSelectedVehicle, defaultValue: false }
    setAlertType((type) => (type === 'failed' ? 'placeholder' : type))
    await orElse('loadGarage error', failed, () => show(wish, judge))
  }
  /** What was shown before stays; where nothing was, the customer can ask again. */
  const failed = () => setAlertType((type) => (type === 'placeholder' ? 'failed' : type))
  const startNow = useEffectEvent(start)
  useEffect(() => {
    if (loadOnMount) void startNow()
  }, [loadOnMount, credentials?.id, credentials?.token])

  const choose = (id?: string) =>
    void orElse('onPressChangeVehicle error', undefined, () => show({ selectedVehicle: id }, ask(true)))

  /** Says whether there is such a vehicle. */
  const consult = (choice: VehicleChoice) =>
    orElse('saveCar error', false, async () => {
      const { _id } = await findVehicle(choice)
      await rememberVehicle(_id)
      await show({ selectedVehicle: _id }, ask(true))
      return true
    })

  function removeFilter() {
    begin()
    setAlertType('choose')
    vehicles.setGarage((garage) => garage && { ...garage, selected: undefined })
    host.onPressRemoveFilter?.()
  }

  async function remove(id: string) {
    const isSelected = vehicles.garage?.selected?._id === id
    if (!(await vehicles.remove(id))) return
    if (isSelected) removeFilter()
    await orElse('loadGarage error', undefined, () => vehicles.load({ defaultValue: false }))
  }

  return { alertType, isChoosing, setChoosing, vehicles, start, choose, consult, removeFilter, remove }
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
export type VehicleQuestion = Pick<Vehicle, 'fipeCode' | 'measurements'> & {
  /** Narrow the page to the vehicle, and don't just judge what it shows. */
  applyFilter: boolean
}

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
