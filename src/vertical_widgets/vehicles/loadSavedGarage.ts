import type { GarageWish } from './loadGarage'
import type { Garage, Owner } from './vehicle'
import { vehicleApi } from './vehicleApi'
import { vehicleMemory } from './vehicleMemory'

/** The vehicles that a customer saved, and none that were only looked at. A garage that can't be read rejects. */
export async function loadSavedGarage(owner: Owner, { selectedVehicle, shown }: GarageWish = {}) {
  const vehicles = owner.id && owner.token ? await savedVehicles(owner) : []
  const chosen = vehicles.length ? await vehicleMemory.selected() : undefined
  const selected = [selectedVehicle, chosen?._id, shown]
    .map((id) => vehicles.find(({ _id }) => _id === id))
    .find(Boolean)
  const garage: Garage = { vehicles, history: [], selected: selected ?? vehicles[0] }
  return garage
}

async function savedVehicles(owner: Owner) {
  const { ids, errorCode } = await vehicleApi.garage(owner).getGarage()
  if (errorCode) throw new Error('A garagem não abriu')
  if (!ids.length) return []
  const vehicles = await vehicleApi.getVehicles(ids)
  if (!vehicles.length) throw new Error('Veículos não encontrados')
  return vehicles
}
