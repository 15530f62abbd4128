import { readVehicles, type Vehicle, type VehicleChoice } from './vehicle'
import { vehicleApi } from './vehicleApi'

/** The vehicle that a customer named; it rejects where there is none. Several of one name count as one. */
export async function findVehicle(choice: VehicleChoice): Promise<Vehicle> {
  const found = readVehicles([await vehicleApi.vehicle.getVehicle(choice)].flat())
  const [first] = found
  if (!first) throw new Error('Veículo não encontrado')
  return { ...first, measurements: found.flatMap(({ measurements = [] }) => measurements) }
}
