import type { Vehicle, VehicleChoice } from './vehicle'
import { vehicleApi } from './vehicleApi'

/** The vehicle that a customer named; it rejects where there is none. Several of one name count as one. */
export async function findVehicle(choice: VehicleChoice): Promise<Vehicle> {
  const found = [await vehicleApi.vehicle.getVehicle<Vehicle | Vehicle[]>(choice)].flat()
  const [first] = found
  if (!first?._id) throw new Error('Veículo não encontrado')
  return { ...first, measurements: found.flatMap(({ measurements = [] }) => measurements) }
}
