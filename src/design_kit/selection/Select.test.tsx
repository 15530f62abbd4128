/*
 * Runs the select through its modes "custom" and "menu" and the default picker: open the box,
 * press an option, then compare what `onSelect` received and what the box reads. The modes differ
 * in both: the first two report value, place and label, the picker only a text and a place.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Option, type OptionProps } from '../text/Option'
import { Select } from './Select'
import type { SelectProps } from './SelectProps'

/**
 * The props come after the two placeholders and may replace them; likewise an option's own label
 * replaces the one made from its value.
 */
const select = (props: SelectProps, options: OptionProps[]) => (
  <Select placeholderText="Modelo" fixedPlaceholder="Ordenar" {...props}>
    {options.map((option) => (
      <Option key={option.value} label={`Modelo ${option.value}`} {...option} />
    ))}
  </Select>
)
const cars = [{ value: 'Aurora' }, { value: 'Brisa' }, { value: 'Aurora Flex' }]
const box = () => screen.getByRole('combobox')
/**
 * Asks for a character after the space, so the bare placeholder "Modelo" isn't counted as a row.
 */
const rows = () => screen.getAllByText(/^Modelo ./)
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Buscar'), text)

test('finds options by a part of their label and reports the place among those found', () => {
  const chosen = jest.fn()
  const props = { mode: 'custom', autocomplete: true, autoCompletePlaceholder: 'Buscar', onSelect: chosen }
  startPhone().draw(select(props, cars))
  fireEvent.press(box())
  // One letter off "Brisa": the search takes no near matches.
  search('brasa')
  screen.getByText('Nenhum resultado encontrado')
  search('')
  expect(rows()).toHaveLength(3)
  search('AURORA')
  expect(rows()).toHaveLength(2)
  // "Aurora Flex" is third in the full list but second among those found, hence the reported place
  // 1.
  fireEvent.press(rows()[1]!)
  expect(chosen.mock.calls).toEqual([['Aurora Flex', 1, 'Modelo Aurora Flex']])
  expect(box()).toHaveTextContent('Modelo Aurora Flex')
})

test('starts with the last marked option; a new list without a mark keeps the choice, an empty one drops it', () => {
  const { rerender } = startPhone().draw(
    select({ mode: 'custom' }, [
      { value: 1, isSelected: true },
      { value: 2, isSelected: true },
      { value: 3 },
    ]),
  )
  expect(box()).toHaveTextContent('Modelo 2')
  rerender(select({ mode: 'custom' }, [{ value: 4 }]))
  // The new list no longer holds the value 2, and the box still shows it.
  expect(box()).toHaveTextContent('Modelo 2')
  rerender(select({ mode: 'custom' }, []))
  expect(box()).toHaveTextContent('Modelo')
  fireEvent.press(box())
  expect(screen.queryAllByText(/^Modelo ./)).toEqual([])
})

test('a menu keeps its text; a disabled option takes no press', () => {
  const chosen = jest.fn()
  startPhone().draw(select({ mode: 'menu', onSelect: chosen }, [{ value: 1, disabled: true }, { value: 2 }]))
  fireEvent.press(box())
  fireEvent.press(screen.getByText('Modelo 1'))
  fireEvent.press(screen.getByText('Modelo 2'))
  // The press on the disabled option left no call, and the place still counts that option.
  expect(chosen.mock.calls).toEqual([[2, 1, 'Modelo 2']])
  expect(box()).toHaveTextContent('Ordenar')
})

test('a picker reads as its first option until another is chosen, and reports texts', () => {
  const chosen = jest.fn()
  startPhone().draw(select({ onSelect: chosen }, [{ value: 1 }, { value: 2 }]))
  expect(box()).toHaveTextContent('Modelo 1')
  fireEvent.press(box())
  fireEvent.press(screen.getByText('Modelo 2'))
  // The value was the number 2 and arrives as the text "2".
  expect(chosen.mock.calls).toEqual([['2', 1]])
  expect(box()).toHaveTextContent('Modelo 2')
})
