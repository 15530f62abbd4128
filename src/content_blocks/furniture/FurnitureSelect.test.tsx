/*
 * Drives the furniture block through its rows and panels on a simulated phone. The first test
 * records the callbacks in one list, so their order is checked together with their values. The
 * second uses ranges that are already chosen, so their texts appear among the options and among
 * the chips.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { SearchAggregation } from '../../listing'
import { FurnitureSelect } from './FurnitureSelect'

test('furniture is found by the options of the filters that the page offers', () => {
  const told: unknown[] = []
  const tell = (word: unknown) => void told.push(word)
  const options = ['Verde', 'Azul', 'Amarelo'].map((title) => ({ value: title, title }))
  const filters: SearchAggregation[] = [
    { id: 'cor', title: 'Cor', options },
    { id: 'sala', title: 'Sala', options: [] },
    { id: 'marca', title: 'Marca', options },
  ]
  const { shell, draw } = startPhone()
  draw(
    <FurnitureSelect
      component={{ aggregationsWhitelist: ['cor', 'sala'] }}
      filters={filters}
      onFilterChange={({ value }) => tell(value)}
      onFilterDone={tell}
      scrollToProductList={() => tell('list')}
    />,
  )
  // The row puts titles in lower case, hence 'marca'. It is missing because the whitelist names
  // just the other two.
  expect(screen.queryByText('marca')).toBeNull()
  // No filter has a chosen option yet, so this press must leave 'list' out of what was told.
  fireEvent.press(screen.getByText('Quero o meu', { exact: false }))
  // Without options, this row must neither open a panel nor log an event.
  fireEvent.press(screen.getByText('sala'))
  fireEvent.press(screen.getByText('cor'))
  // The options went in as Verde, Azul, Amarelo and must come out in alphabetical order. The
  // capital letter in the pattern keeps 'voltar' out.
  expect(screen.getAllByText(/^[AV]\w+/).map(({ props }) => props.children as string)).toEqual([
    'Amarelo',
    'Azul',
    'Verde',
  ])
  // Capitals in the search must still find 'Azul'.
  fireEvent.changeText(screen.getByPlaceholderText('busque aqui :)'), 'AZ')
  expect(screen.queryByText('Verde')).toBeNull()
  fireEvent.press(screen.getByText('Azul'))
  fireEvent.press(screen.getByText('voltar'))
  expect(told).toEqual(['Azul', false])
  // Opening and closing the panel log the same event, hence two of them, and none for Sala.
  const events = shell.calls.filter(({ operation }) => operation === 'logEvent').map(({ args }) => args[0])
  expect(events).toEqual(['FURNITURE_SELECT_Cor', 'FURNITURE_SELECT_Cor'])
})

test('prices are found and read as amounts, the lowest first', () => {
  const options = ['1000.0:3000.0', '300.0:1000.0'].map((title) => ({ value: title, title, filtered: true }))
  startPhone().draw(
    <FurnitureSelect
      component={{ aggregationsWhitelist: 'price_salessolution' }}
      filters={[{ id: 'price_salessolution', title: 'Preço', options }]}
      onFilterChange={() => undefined}
      onFilterDone={() => undefined}
      scrollToProductList={() => undefined}
    />,
  )
  fireEvent.press(screen.getByText('preço'))
  const [low, high] = ['R$ 300,00 à R$ 1.000,00', 'R$ 1.000,00 à R$ 3.000,00']
  // Two ranges give four texts, since a chosen option shows as a chip too.
  expect(screen.getAllByText(/^R\$/).map(({ props }) => props.children as string)).toEqual([
    low,
    high,
    low,
    high,
  ])
  // '3.000' occurs in the written form of the higher range, while its raw value has '3000.0'.
  fireEvent.changeText(screen.getByPlaceholderText('busque aqui :)'), '3.000')
  expect(screen.queryByText(low)).toBeNull()
  expect(screen.getByLabelText(`Remover ${high}`)).toBeOnTheScreen()
})
