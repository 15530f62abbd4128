/*
 * Checks which radios of a group are marked at the start, after a press and after new props, and
 * in what order a press is reported. The helpers draw a group from plain props and read the marks
 * back as a list of booleans in the order of the radios.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { Radio, type RadioProps } from './Radio'
import { RadioGroup, type RadioGroupProps } from './RadioGroup'

const group = (props: RadioGroupProps, answers: RadioProps[] = [{}, {}, {}]) => (
  <RadioGroup {...props}>
    {answers.map((answer, index) => (
      <Radio key={`${index + 1}`} {...answer}>
        <Text>{`Opção ${index + 1}`}</Text>
      </Radio>
    ))}
  </RadioGroup>
)
const marks = () =>
  screen.getAllByRole('radio').map((radio) => (radio.props.accessibilityState as RadioProps).checked)
const press = (index: number) => fireEvent.press(screen.getAllByRole('radio')[index]!)

// Marks on the radios win over `selectedIndex`: with two marked and an index of 0, the second is
// chosen. A disabled radio at the chosen index shows no mark, and no other takes its place.
test.each<[string, RadioGroupProps, RadioProps[] | undefined, boolean[]]>([
  ['with the first', {}, undefined, [true, false, false]],
  ['with none', { selectedIndex: null }, undefined, [false, false, false]],
  ['with none beyond the last', { selectedIndex: 3 }, undefined, [false, false, false]],
  ['with the last one marked', { selectedIndex: 0 }, [{ checked: true }, { checked: true }], [false, true]],
  ['without a disabled one', { selectedIndex: 1 }, [{}, { disabled: true }], [false, false]],
])('starts %s', (_case, props, answers, expected) => {
  startPhone().draw(group(props, answers))
  expect(marks()).toEqual(expected)
})

test('keeps the customer’s choice until its owner gives another', () => {
  const { rerender } = startPhone().draw(group({ selectedIndex: 0 }))
  press(2)
  // The same index again is no new value, so the press on the third radio holds.
  rerender(group({ selectedIndex: 0 }))
  expect(marks()).toEqual([false, false, true])
  rerender(group({ selectedIndex: 1 }))
  expect(marks()).toEqual([false, true, false])
})

test('reports the choice, then the radio’s own press; a disabled one reports only its press', () => {
  const told: string[] = []
  const answer = (index: number, disabled = false) => ({
    disabled,
    onPress: () => told.push(`press ${index}`),
  })
  startPhone().draw(
    group({ onSelect: (index) => told.push(`select ${index}`) }, [answer(0), answer(1), answer(2, true)]),
  )
  press(1)
  // The third radio is disabled: its own `onPress` runs, but neither the choice nor `onSelect`
  // changes hands.
  press(2)
  expect(told).toEqual(['select 1', 'press 1', 'press 2'])
  expect(marks()).toEqual([false, true, false])
})
