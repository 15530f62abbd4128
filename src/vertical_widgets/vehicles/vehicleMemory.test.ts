import { vehicles } from '../../../backends/catalogue/vehicles'
import { startPhone } from '../../../testing/phone'
import { rememberVehicle, vehicleMemory } from './vehicleMemory'

test('what a visitor chose outlives the login, and what a customer chose ends with the session', async () => {
  const { shell } = startPhone({ brand: 'ovra' })
  const chosen = async () => [(await vehicleMemory.selected())?._id, ...(await vehicleMemory.history())]
  const [one] = vehicles
  await vehicleMemory.select(one)
  await rememberVehicle('recente')
  shell.login('ana')
  expect(await chosen()).toEqual([one?._id, 'recente'])

  shell.logout()
  expect(await chosen()).toEqual([undefined])
  shell.login('ana')
  await vehicleMemory.select(one)
  shell.logout()
  shell.login('clara')
  await rememberVehicle('outro')
  expect(await chosen()).toEqual([undefined, 'outro'])
})
