import { readRecords } from '../../core/answers'
import { readVehicle, type Vehicle, type VehicleChoice } from './vehicle'
import { vehicleApi } from './vehicleApi'

/** The vehicle that a customer named; it rejects where there is none. Several of one name count as one. */
export async function findVehicle(choice: VehicleChoice): Promise<Vehicle> {
  const found = readRecords([await vehicleApi.vehicle.getVehicle(choice)].flat(), readVehicle)
  const [first] = found
  if (!first) throw new Error('Veículo não encontrado')
  return { ...first, measurements: found.flatMap(({ measurements = [] }) => measurements) }
}
