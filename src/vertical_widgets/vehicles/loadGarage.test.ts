import { waitFor } from '@testing-library/react-native'
import { vehicles } from '../../../backends/catalogue/vehicles'
import { startPhone } from '../../../testing/phone'
import { loadGarage, type GarageWish } from './loadGarage'
import { vehicleMemory } from './vehicleMemory'

const ana = { id: '7001', token: 'segredo-da-ana' }
const called = (name: string) => vehicles.find(({ model }) => model.startsWith(name))!
const [saved, coral, duna] = [vehicles[2]!, called('Coral'), called('Duna')]
const namesOf = (list: { model?: string }[]) => list.map(({ model }) => model?.split(' ')[0])

test('puts the vehicles looked at here beside the saved ones, and forgets those that were saved since', async () => {
  startPhone()
  await vehicleMemory.keepHistory([coral._id, saved._id, duna._id])
  const garage = await loadGarage(ana)
  expect(namesOf(garage.vehicles)).toEqual(['Brisa', 'Ipê'])
  expect(namesOf(garage.history)).toEqual(['Coral', 'Duna'])
  await waitFor(async () => expect(await vehicleMemory.history()).toEqual([coral._id, duna._id]))
})

test.each<[string, GarageWish, string | undefined]>([
  ['the vehicle asked for', { selectedVehicle: duna._id }, 'Duna'],
  ['the one chosen last', {}, 'Coral'],
  ['none, where the page speaks of none', { hasSelectedVehicle: false, defaultValue: false }, undefined],
  ['the one that the page is about', { fipeCode: saved.fipeCode }, 'Brisa'],
  ['the first, where none is chosen', { hasSelectedVehicle: false }, 'Brisa'],
])('selects %s', async (_case, wish, name) => {
  startPhone()
  await vehicleMemory.select(coral)
  const { selected } = await loadGarage(ana, wish)
  expect(selected?.model?.split(' ')[0]).toBe(name)
})

test('a service that is down takes no vehicle from the phone', async () => {
  const { breakBackEnd } = startPhone()
  await vehicleMemory.keepHistory([coral._id])
  await vehicleMemory.select(duna)
  await breakBackEnd({ match: '/vehicles/', status: 503 })
  expect(await loadGarage(ana)).toMatchObject({ vehicles: [], isIncomplete: true, selected: duna })
  expect(await vehicleMemory.history()).toEqual([coral._id])
})

test('a visitor has no garage to ask for, and a stored text that is damaged counts as none', async () => {
  const { shell, requests } = startPhone()
  shell.storage['@cookie:garage.history'] = '[null,'
  shell.storage['@cookie:garage.selectedVehicle'] = 'null'
  expect(await loadGarage({})).toEqual({ vehicles: [], history: [] })
  expect(await requests()).toEqual([])
})
