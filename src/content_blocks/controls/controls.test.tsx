/*
 * Draws the postal code field and the furniture filter on a simulated phone and works them as a
 * customer would. The callbacks of a block push what they receive into one list, told, so a single
 * comparison checks the values, their order and that nothing else was reported.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { SearchAggregation } from '../../listing'
import { FurnitureSelect } from './furniture/FurnitureSelect'
import { ZipcodeSearch, type ZipcodeSearchProps } from './zipcode/ZipcodeSearch'

describe('the postal code', () => {
  // The props of a test come before those of a later answer, so an answer wins where both set the
  // same one.
  function search(props: ZipcodeSearchProps = {}) {
    const told: string[] = []
    const tell = (word: string) => told.push(word)
    const block = (more: ZipcodeSearchProps) => (
      <ZipcodeSearch placeholderText="CEP" onComplete={tell} onPress={tell} {...props} {...more} />
    )
    const { rerender } = startPhone().draw(block({}))
    const field = () => screen.getByPlaceholderText('CEP')
    return { told, field, answer: (more: ZipcodeSearchProps) => rerender(block(more)) }
  }

  test('is told once it is whole, and the answer leads on or back', () => {
    const { told, field, answer } = search()
    // Seven digits are no whole code, so nothing is told yet. The same whole code entered twice
    // after that is told once.
    fireEvent.changeText(field(), '0131010')
    fireEvent.changeText(field(), '01310-100')
    fireEvent.changeText(field(), '01310-100')
    const result = { backButtonTitle: 'outro CEP', doneButtonTitle: 'assinar', info: {} }
    answer({ zipcodeSearchResult: result, canBePrime: true })
    expect(screen.queryByPlaceholderText('CEP')).toBeNull()
    fireEvent.press(screen.getByText('assinar'))
    expect(told).toEqual(['01310-100', 'prime'])
    answer({ zipcodeSearchResult: result })
    expect(screen.queryByText('outro CEP')).toBeNull()
  })

  test('takes no press before it is whole', () => {
    const { told } = search({ zipcodeSearchResult: { backButtonTitle: 'outro CEP' }, canBePrime: true })
    fireEvent.press(screen.getByText('outro CEP'))
    expect(told).toEqual([])
  })
})

test('furniture is found by the options of the filters that the page offers', () => {
  const told: unknown[] = []
  const tell = (word: unknown) => void told.push(word)
  // The titles are deliberately out of alphabetical order, so the check below can tell a sorted
  // list from an untouched one.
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
  // "marca" has options but isn't in the whitelist, so it isn't offered.
  expect(screen.queryByText('marca')).toBeNull()
  fireEvent.press(screen.getByText('Quero o meu', { exact: false }))
  fireEvent.press(screen.getByText('sala'))
  fireEvent.press(screen.getByText('cor'))
  // Pressing "sala", which has no options, leaves no trace here or among the events; the list that
  // shows is that of "cor".
  expect(screen.getAllByText(/^[AV]\w+/).map(({ props }) => props.children as string)).toEqual([
    'Amarelo',
    'Azul',
    'Verde',
  ])
  // The search ignores case: "AZ" keeps "Azul".
  fireEvent.changeText(screen.getByPlaceholderText('busque aqui :)'), 'AZ')
  expect(screen.queryByText('Verde')).toBeNull()
  fireEvent.press(screen.getByText('Azul'))
  fireEvent.press(screen.getByText('voltar'))
  // The list has no "list", so none of these presses scrolled to the products.
  expect(told).toEqual(['Azul', false])
  const events = shell.calls.filter(({ operation }) => operation === 'logEvent').map(({ args }) => args[0])
  expect(events).toEqual(['FURNITURE_SELECT_Cor', 'FURNITURE_SELECT_Cor'])
})
