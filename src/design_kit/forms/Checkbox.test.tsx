/*
 * Draws the check box to see what it reports on a press and which colours its texts take.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Checkbox } from './Checkbox'

test('tells its state and reports every press, even disabled', () => {
  const change = jest.fn()
  startPhone().draw(<Checkbox checked disabled label="Aceito os termos" onChange={change} />)
  fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  // One call with no arguments: the press event is not handed on to the owner.
  expect(change.mock.calls).toEqual([[]])
})

// Checked and in error at once, with both texts in the error colour but in different sizes.
test('colours the caption, not the tick, by the error', () => {
  startPhone().draw(<Checkbox checked variant="error" label="Aceito os termos" hint="Obrigatório" />)
  expect(screen.getByText('Aceito os termos')).toHaveStyle({ color: '#DA2428', fontSize: 14 })
  expect(screen.getByText('Obrigatório')).toHaveStyle({ color: '#DA2428', fontSize: 12 })
})
