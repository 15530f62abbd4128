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
  expect(screen.queryByText('marca')).toBeNull()
  fireEvent.press(screen.getByText('Quero o meu', { exact: false }))
  fireEvent.press(screen.getByText('sala'))
  fireEvent.press(screen.getByText('cor'))
  expect(screen.getAllByText(/^[AV]\w+/).map(({ props }) => props.children as string)).toEqual([
    'Amarelo',
    'Azul',
    'Verde',
  ])
  fireEvent.changeText(screen.getByPlaceholderText('busque aqui :)'), 'AZ')
  expect(screen.queryByText('Verde')).toBeNull()
  fireEvent.press(screen.getByText('Azul'))
  fireEvent.press(screen.getByText('voltar'))
  expect(told).toEqual(['Azul', false])
  const events = shell.calls.filter(({ operation }) => operation === 'logEvent').map(({ args }) => args[0])
  expect(events).toEqual(['FURNITURE_SELECT_Cor', 'FURNITURE_SELECT_Cor'])
})
