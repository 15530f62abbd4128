import { backEnd } from '../../core/api'
import { address, parametersText, type Query } from '../../platform/address'
import type { Owner, Vehicle, VehicleChoice } from './vehicle'

const steps = ['manufacturer', 'year', 'model'] as const

/** Asks the catalogue of vehicles and the customers' garages. Whatever fails rejects. */
export const vehicleApi = {
  vehicle: {
    /** What comes after the steps chosen so far: makers, their years, the models of a year, at last the vehicle. */
    getVehicle: <Answer>(choice: Partial<VehicleChoice>) => get<Answer>(pathOf(choice)),
    getVehicleById: (id: string) => get<Vehicle>(address`/vehicle/${id}`),
  },

  garage({ id, token }: Owner) {
    const path = address`/customer/${id}/garage`
    return {
      getGarage: () => get<GarageRecord>(path, { token }),
      addVehicle: (vehicleId: string) =>
        bramlin({ 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' }).post(
          `${path}/vehicle`,
          parametersText([['id', vehicleId]]),
          { token },
        ),
      removeVehicle: (vehicleId: string) =>
        bramlin().delete(path + address`/vehicle/${vehicleId}`, { token }),
    }
  },

  /** The records of several vehicles in one request. */
  async getVehicles(ids: readonly string[]) {
    const query = parametersText(ids.map((id) => ['id', id]))
    const quelvo = backEnd('garage/quelvoApiClient').bare()
    const { data } = await quelvo.get<VehiclesRecord>(`/run-query/garage/get-vehicles/1?${query}`)
    return [data['bramlin-vehicle'].result].flat()
  },
}
/** The customer's garage: which vehicles it holds, or why it stays closed. */
type GarageRecord = { vehicles?: { id: string }[]; errorCode?: unknown }
type VehiclesRecord = { 'bramlin-vehicle': { result: Vehicle | Vehicle[] } }

const bramlin = (headers?: Record<string, string>) => backEnd('garage/bramlinApiClient').bare({ headers })
const get = async <Answer>(path: string, query?: Query) => (await bramlin().get<Answer>(path, query)).data

/** "/manufacturer/Jangada/year" asks for the years of a maker. A step without its forerunner doesn't count. */
function pathOf(choice: Partial<VehicleChoice>) {
  const missing = steps.findIndex((step) => !choice[step])
  const chosen = missing < 0 ? steps : steps.slice(0, missing)
  const asked = steps[chosen.length]
  return chosen.map((step) => address`/${step}/${choice[step]}`).join('') + (asked ? `/${asked}` : '')
}
