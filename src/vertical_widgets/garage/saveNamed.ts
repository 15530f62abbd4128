import { showAlert } from '../../platform/alert'
import type { Owner } from '../services/vehicle'
import { vehicleApi } from '../services/vehicleApi'
import { rememberVehicle } from '../services/vehicleMemory'
import { succeeds } from './useGarage'

/** Saves a vehicle that was just named; where that fails, the phone keeps it. */
export async function saveNamed(owner: Owner, id: string) {
  if (await succeeds('addVehicle error', () => vehicleApi.garage(owner).addVehicle(id))) return
  showAlert('Não foi possível salvar o veículo', 'Ele fica entre os consultados recentemente')
  await succeeds('garage.history error', () => rememberVehicle(id))
}
