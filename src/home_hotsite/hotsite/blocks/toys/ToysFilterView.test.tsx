import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../../../testing/phone'
import { ToysFilterView } from './ToysFilterView'

test('an upper price that is left empty stands for the highest one', () => {
  const press = jest.fn()
  const aggregations = [
    { id: 'dovrik[GENERO]', options: [{ value: 'menina', title: 'menina' }] },
    { id: 'price_salessolution', options: [{ value: '0.0:50.0' }, { value: '50.0:500.0' }] },
  ]
  startPhone().draw(
    <ToysFilterView
      component={{}}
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
