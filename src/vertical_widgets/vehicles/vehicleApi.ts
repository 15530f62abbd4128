import { readRecord, readRecords, readText } from '../../core/answers'
import { backEnd } from '../../core/api'
import { address, parametersText, type Query } from '../../platform/address'
import { readVehicles, type Owner, type VehicleChoice } from './vehicle'

const steps = ['manufacturer', 'year', 'model'] as const

/** Asks the catalogue of vehicles and the customers' garages. Whatever fails rejects. */
export const vehicleApi = {
  vehicle: {
    /** What comes after the steps chosen so far: makers, their years, the models of a year, at last the vehicle. */
    getVehicle: (choice: Partial<VehicleChoice>) => get(pathOf(choice)),
    async getVehicleById(id: string) {
      const [vehicle] = readVehicles([await get(address`/vehicle/${id}`)])
      if (!vehicle) throw new Error('Veículo ilegível')
      return vehicle
    },
  },

  garage({ id, token }: Owner) {
    const path = address`/customer/${id}/garage`
    return {
      /** The ids of the customer's vehicles. A garage that stays closed says why. */
      async getGarage() {
        const { vehicles, errorCode } = recordOf(await get(path, { token }))
        return { ids: readRecords(vehicles, (vehicle) => readText(vehicle.id)), errorCode }
      },
      addVehicle: async (vehicleId: string) =>
        accepted(
          await bramlin({ 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' }).post(
            `${path}/vehicle`,
            parametersText([['id', vehicleId]]),
            { token },
          ),
        ),
      removeVehicle: async (vehicleId: string) =>
        accepted(await bramlin().delete(path + address`/vehicle/${vehicleId}`, { token })),
    }
  },

  /** The records of several vehicles in one request. */
  async getVehicles(ids: readonly string[]) {
    const query = parametersText(ids.map((id) => ['id', id]))
    const quelvo = backEnd('garage/quelvoApiClient').bare()
    const { data } = await quelvo.get(`/run-query/garage/get-vehicles/1?${query}`)
    const { result } = recordOf(recordOf(data)['bramlin-vehicle'])
    return readVehicles([result].flat())
  },
}

const bramlin = (headers?: Record<string, string>) => backEnd('garage/bramlinApiClient').bare({ headers })
const get = async (path: string, query?: Query): Promise<unknown> => (await bramlin().get(path, query)).data

/** An answer that isn't a record is a failure, not an empty garage. */
function recordOf(answer: unknown) {
  if (typeof answer !== 'object' || !answer || Array.isArray(answer)) throw new Error('A garagem não abriu')
  return readRecord(answer)
}

/** The service may refuse with a successful status, too. */
function accepted({ data }: { data: unknown }) {
  const { errorCode } = readRecord(data)
  if (errorCode) throw new Error(`A garagem recusou: ${readText(errorCode)}`)
}

/** "/manufacturer/Jangada/year" asks for the years of a maker. A step counts only if those before it are chosen. */
function pathOf(choice: Partial<VehicleChoice>) {
  const missing = steps.findIndex((step) => !choice[step])
  const chosen = missing < 0 ? steps : steps.slice(0, missing)
  const asked = steps[chosen.length]
  return chosen.map((step) => address`/${step}/${choice[step]}`).join('') + (asked ? `/${asked}` : '')
}
