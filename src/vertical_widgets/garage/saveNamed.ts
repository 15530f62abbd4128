import { showAlert } from '../../platform/alert'
import type { Owner } from '../vehicles/vehicle'
import { vehicleApi } from '../vehicles/vehicleApi'
import { rememberVehicle } from '../vehicles/vehicleMemory'
import { succeeds } from './useGarage'

/** Saves a vehicle that was just named; where that fails, the phone keeps it. */
export async function saveNamed(owner: Owner, id: string) {
  if (await succeeds('addVehicle error', () => vehicleApi.garage(owner).addVehicle(id))) return
  showAlert('Não foi possível salvar o veículo', 'Ele fica entre os consultados recentemente')
  await succeeds('garage.history error', () => rememberVehicle(id))
}
