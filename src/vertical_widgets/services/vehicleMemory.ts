import { cookieJar } from '../../core/cookies'
import { orElse } from '../../core/failures'
import { currentCustomer } from '../../core/session'
import type { Vehicle } from './vehicle'

const historyName = 'garage.history'
const selectedName = 'garage.selectedVehicle'
const ownerName = 'garage.customerId'

/** What this phone keeps of a customer's vehicles, for every page that speaks of them. */
export const vehicleMemory = {
  /** The ids of the vehicles looked at last, the newest first. */
  async history() {
    const ids = parse(await recall(historyName))
    return Array.isArray(ids) ? ids.filter((id): id is string => typeof id === 'string') : []
  },
  keepHistory: (ids: readonly string[]) => keep(historyName, ids.slice(0, 3)),

  /** The vehicle chosen last, on whatever page. */
  async selected() {
    const vehicle = parse(await recall(selectedName)) as Vehicle | null
    return vehicle?._id ? vehicle : undefined
  },
  select: (vehicle: Vehicle | undefined) => keep(selectedName, JSON.stringify(vehicle ?? null)),
}

/** A vehicle that was looked at comes first; the fourth one goes. */
export async function rememberVehicle(id: string) {
  await vehicleMemory.keepHistory([id, ...(await vehicleMemory.history())])
}

export async function forgetVehicles(ids: readonly string[]) {
  await vehicleMemory.keepHistory((await vehicleMemory.history()).filter((id) => !ids.includes(id)))
}

async function recall(name: string) {
  await handOver()
  return cookieJar.get(name)
}

async function keep(name: string, value: string | readonly string[]) {
  await handOver()
  await cookieJar.set(name, value)
}

let lastHandover: Promise<void> = Promise.resolve()

/** Whoever follows a customer finds nothing of theirs. What a visitor left becomes that of the one who logs in. */
const handOver = () =>
  (lastHandover = lastHandover.then(() =>
    orElse('garage.customerId error', undefined, async () => {
      const [{ customerId }, owner] = await Promise.all([currentCustomer(), cookieJar.get(ownerName)])
      if (customerId === (owner ?? '')) return
      if (owner) await cookieJar.set({ [historyName]: '[]', [selectedName]: 'null' })
      await cookieJar.set(ownerName, customerId)
    }),
  ))

function parse(text = 'null'): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}
