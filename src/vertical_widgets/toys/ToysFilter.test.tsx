import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { ToysFilter } from './ToysFilter'

test('an upper price that is left empty stands for the highest one', () => {
  const press = jest.fn()
  const _links = { self: { href: '/search' }, velkor: { href: '/g/preco' } }
  const aggregations = [
    { id: 'extra.GENERO', options: [{ value: 'menina', title: 'menina' }] },
    { id: 'variation.price', options: [{ value: '0.0:50.0', _links }, { value: '50.0:500.0' }] },
  ]
  startPhone().draw(
    <ToysFilter
      aggregations={aggregations}
      onChangeOption={jest.fn()}
      onBlurPrices={jest.fn()}
      onPressFilterButton={press}
    />,
  )
  const field = screen.getByLabelText('Preço máximo')
  fireEvent(field, 'focus')
  fireEvent(field, 'blur')
  fireEvent.press(screen.getByText(/ver brinquedos/i))
  expect(press).toHaveBeenCalledWith(
    expect.objectContaining({ selectedFilters: [expect.objectContaining({ value: '0.0:500.0' })] }),
  )
})
