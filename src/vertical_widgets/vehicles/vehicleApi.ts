import { address, parametersText } from '../../platform/address'
import { send, type HttpRequest } from '../../platform/http'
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
        ask({
          method: 'POST',
          path: `${path}/vehicle`,
          query: { token },
          body: parametersText([['id', vehicleId]]),
          headers: { 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' },
        }),
      removeVehicle: (vehicleId: string) =>
        ask({ method: 'DELETE', path: path + address`/vehicle/${vehicleId}`, query: { token } }),
    }
  },

  /** The records of several vehicles in one request. */
  async getVehicles(ids: readonly string[]) {
    const query = parametersText(ids.map((id) => ['id', id]))
    const path = `/run-query/garage/get-vehicles/1?${query}`
    const answer = await ask<VehiclesRecord>({ method: 'GET', path }, 'quelvoApiClient')
    return [answer['bramlin-vehicle'].result].flat()
  },
}
/** The customer's garage: which vehicles it holds, or why it stays closed. */
type GarageRecord = { vehicles?: { id: string }[]; errorCode?: unknown }
type VehiclesRecord = { 'bramlin-vehicle': { result: Vehicle | Vehicle[] } }

const get = <Answer>(path: string, query?: HttpRequest['query']) =>
  ask<Answer>({ method: 'GET', path, query })

async function ask<Answer>(request: HttpRequest, client = 'bramlinApiClient') {
  const { endpoint = '' } = globalThis.configManager.getConfigByPath(`garage/${client}`)
  return (await send<Answer>(endpoint, request)).data
}

/** "/manufacturer/Jangada/year" asks for the years of a maker. A step without its forerunner doesn't count. */
function pathOf(choice: Partial<VehicleChoice>) {
  const missing = steps.findIndex((step) => !choice[step])
  const chosen = missing < 0 ? steps : steps.slice(0, missing)
  const asked = steps[chosen.length]
  return chosen.map((step) => address`/${step}/${choice[step]}`).join('') + (asked ? `/${asked}` : '')
}
