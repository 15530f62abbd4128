import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'

const press = async (name: RegExp | string) => fireEvent.press(await screen.findByText(name))

test('a vehicle narrows the listing below, until the customer takes it away', async () => {
  startPhone({ brand: 'vrun', customer: 'ana' }).open('Hotsite', {
    slugURL: '/categoria/automotivo/baterias',
  })
  await press(/^encontre produtos/)
  await press(/^Caravela Brisa/)
  expect(await screen.findByText(/^compatíveis com Caravela Brisa/)).toBeOnTheScreen()
  expect(await screen.findByText('10 resultados encontrados')).toBeOnTheScreen()
  await press(/^compatíveis com/)
  expect(await screen.findByText('14 resultados encontrados')).toBeOnTheScreen()
  expect(await screen.findByText(/^encontre produtos/)).toBeOnTheScreen()
})

test('a listing whose filters were cleared is no longer said to fit the vehicle', async () => {
  startPhone({ brand: 'vrun', customer: 'ana' }).open('Hotsite', {
    slugURL: '/categoria/automotivo/baterias',
  })
  await press(/^encontre produtos/)
  await press(/^Caravela Brisa/)
  expect(await screen.findByText('10 resultados encontrados')).toBeOnTheScreen()
  await press('Refinar busca')
  await press('limpar filtros')
  await press('ver produtos')
  expect(await screen.findByText('14 resultados encontrados')).toBeOnTheScreen()
  expect(screen.queryByText(/^compatíveis com/)).toBeNull()
  await press('VER PRODUTOS COMPATÍVEIS')
  expect(await screen.findByText('10 resultados encontrados')).toBeOnTheScreen()
})

test('names the vehicle that a garage within the page has narrowed the listing to', async () => {
  startPhone({ customer: 'ana' }).open('Hotsite', { slugURL: '/categoria/automotivo' })
  await press('consultar outro veículo')
  await press(/^Mirante Ipê/)
  expect(await screen.findByHintText('Mostra os produtos de todos os veículos')).toHaveTextContent(
    /Mirante Ipê/,
  )
})
