import { customerCookies } from '../../core/session'
import { readVehicles, type Vehicle } from './vehicle'

const historyName = 'garage.history'
const selectedName = 'garage.selectedVehicle'
const cookies = customerCookies('garage.customerId', { [historyName]: '[]', [selectedName]: 'null' })

/** What this phone keeps of a customer's vehicles, for every page that speaks of them. */
export const vehicleMemory = {
  /** The ids of the vehicles looked at last, the newest first. */
  async history() {
    const ids = parse(await cookies.get(historyName))
    return Array.isArray(ids) ? ids.filter((id): id is string => typeof id === 'string') : []
  },
  keepHistory: (ids: readonly string[]) => cookies.set(historyName, ids.slice(0, 3)),

  /** The vehicle chosen last, on whatever page. */
  async selected() {
    return readVehicles([parse(await cookies.get(selectedName))])[0]
  },
  select: (vehicle: Vehicle | undefined) => cookies.set(selectedName, JSON.stringify(vehicle ?? null)),
}

/** A vehicle that was looked at comes first; the fourth one goes. */
export async function rememberVehicle(id: string) {
  await vehicleMemory.keepHistory([id, ...(await vehicleMemory.history())])
}

export async function forgetVehicles(ids: readonly string[]) {
  await vehicleMemory.keepHistory((await vehicleMemory.history()).filter((id) => !ids.includes(id)))
}

function parse(text = 'null'): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}
