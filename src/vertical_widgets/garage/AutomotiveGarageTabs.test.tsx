import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { vehicles } from '../../../backends/catalogue/vehicles'
import { startPhone } from '../../../testing/phone'
import { sortCategories } from '../vehicles/compatibleParts'
import { vehicleMemory } from '../vehicles/vehicleMemory'
import { AutomotiveGarageTabs, type GarageTabsProps } from './AutomotiveGarageTabs'

const ana = { id: '7001', token: 'segredo-da-ana' }
const press = async (name: RegExp | string) => fireEvent.press(await screen.findByText(name))

function drawTabs(props: Partial<GarageTabsProps> = {}) {
  const phone = startPhone({ brand: 'ovra', customer: 'credentials' in props ? undefined : 'ana' })
  const host = {
    handlePress: jest.fn(),
    onPressGoToGarage: jest.fn(),
    onPressSeeCompatibility: jest.fn(() => Promise.resolve()),
  }
  const draw = () => phone.draw(<AutomotiveGarageTabs {...host} credentials={ana} {...props} />)
  return { ...phone, ...host, draw }
}

test('shows what sells best for the chosen vehicle, by category', async () => {
  const { draw, handlePress, onPressGoToGarage } = drawTabs()
  draw()
  await press(/^Pneu Rodara .* 175\/65R14/)
  expect(handlePress).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'product', prodId: expect.any(String) }),
  )
  await press('baterias')
  await press(/^Bateria Automotiva Voltiz/)
  await press('ver todos os itens')
  expect(handlePress).toHaveBeenLastCalledWith(expect.objectContaining({ value: 'baterias' }))
  await press('ir para a garagem')
  expect(onPressGoToGarage).toHaveBeenCalledTimes(1)
})

test('another vehicle is handed to the page; where the page has nothing for it, there is a way on', async () => {
  const onPressSeeCompatibility = jest.fn(() => Promise.reject(new Error('Nada')))
  drawTabs({ onPressSeeCompatibility }).draw()
  await press('consultar outro veículo')
  await press(/^Mirante Ipê/)
  expect(await screen.findByText(/^oops, a garagem ainda está em construção/)).toBeOnTheScreen()
  expect(onPressSeeCompatibility).toHaveBeenCalledWith(expect.objectContaining({ applyFilter: true }))
  await press('consultar outro veículo')
  expect(await screen.findByText('consultar novo veículo')).toBeOnTheScreen()
})

test('of vehicles pressed one after the other the last one wins, and a second press on it counts once', async () => {
  const { draw, onPressSeeCompatibility, holdBackEnd, requests, settled } = drawTabs()
  draw()
  await press('consultar outro veículo')
  const loads = async () => (await requests()).filter(({ path }) => path.endsWith('/garage')).length
  const before = await loads()
  const release = holdBackEnd('/garage?', 3)
  for (const name of [/^Mirante Ipê/, /^Caravela Brisa/, /^Mirante Ipê/, /^Mirante Ipê/]) await press(name)
  release()
  await act(settled)
  expect(screen.getByText(/com Mirante Ipê/)).toBeOnTheScreen()
  expect(onPressSeeCompatibility).toHaveBeenCalledTimes(1)
  expect(await loads()).toBe(before + 3)
})

test('what the page says of a vehicle counts no more once another is chosen', async () => {
  let refuse = () => {}
  const onPressSeeCompatibility = jest
    .fn<Promise<void>, []>(() => Promise.resolve())
    .mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = () => reject(new Error('Nada')))))
  const { draw, settled } = drawTabs({ onPressSeeCompatibility })
  draw()
  for (const name of [/^Mirante Ipê/, /^Caravela Brisa/]) {
    await press('consultar outro veículo')
    await press(name)
    await act(settled)
  }
  refuse()
  await act(settled)
  expect(screen.getByText(/com Caravela Brisa/)).toBeOnTheScreen()
})

test('follows a vehicle that is chosen elsewhere on the page', async () => {
  const { draw, onPressSeeCompatibility } = drawTabs()
  const tabs = draw()
  await screen.findByText(/com Caravela Brisa/)
  const { fipeCode } = vehicles.find(({ model }) => model.startsWith('Ipê'))!
  tabs.rerender(
    <AutomotiveGarageTabs
      credentials={ana}
      fipeCode={fipeCode}
      handlePress={jest.fn()}
      onPressGoToGarage={jest.fn()}
      onPressSeeCompatibility={onPressSeeCompatibility}
    />,
  )
  expect(await screen.findByText(/com Mirante Ipê/)).toBeOnTheScreen()
  expect(onPressSeeCompatibility).not.toHaveBeenCalled()
})

test('deleting the chosen vehicle chooses the next one', async () => {
  drawTabs().draw()
  await press('consultar outro veículo')
  fireEvent.press(screen.getByLabelText(/^excluir Caravela/))
  await screen.findByText('Veículo excluído da sua garagem')
  await waitFor(async () => expect(await vehicleMemory.selected()).toMatchObject({ brandName: 'Mirante' }))
})

test('a vehicle that is saved while another is taken out stays, and the other is gone', async () => {
  const { draw, holdBackEnd, settled, requests } = drawTabs()
  const duna = vehicles.find(({ model }) => model.startsWith('Duna'))!
  await vehicleMemory.keepHistory([duna._id])
  draw()
  await press('consultar outro veículo')
  const release = holdBackEnd('DELETE /vehicles')
  const remove = screen.getByLabelText(/^excluir Caravela/)
  fireEvent.press(remove)
  fireEvent.press(remove)
  fireEvent.press(screen.getByLabelText(/^salvar Jangada Duna/))
  release()
  await act(settled)
  expect(screen.queryByLabelText(/ Caravela/)).toBeNull()
  expect(screen.getByLabelText(/^excluir Jangada Duna/)).toBeOnTheScreen()
  const changes = (await requests()).filter(({ method }) => method !== 'GET')
  expect(changes.map(({ method }) => method)).toEqual(['DELETE', 'POST'])
})

test('a visitor without vehicles can log in to those they saved', async () => {
  const { draw } = drawTabs({ credentials: undefined })
  draw()
  await press(/Faça o login/)
  expect(await screen.findByText(/com Caravela Brisa/)).toBeOnTheScreen()
})

test('parts that can’t be loaded are asked for again', async () => {
  const { draw, breakBackEnd } = drawTabs({ credentials: undefined })
  await vehicleMemory.keepHistory([vehicles[2]!._id])
  await breakBackEnd({ match: '/vertical-garage/', status: 500, times: 1 })
  draw()
  await press(/^Não foi possível carregar as peças/)
  await waitFor(() => expect(screen.getByText('pneus')).toBeOnTheScreen())
})

test('what customers look for most comes first', () => {
  const named = (...titles: string[]) => titles.map((title) => ({ title, value: title }))
  expect(sortCategories(named('Pneus', 'Filtros', 'Autopeças'))).toEqual(
    named('Pneus', 'Autopeças', 'Filtros'),
  )
})
