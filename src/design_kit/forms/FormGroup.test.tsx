/*
 * Draws `FormGroup` and checks which of its props reach the field and which the button.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { FormGroup } from './FormGroup'

test('masks its field when given a mask, and sends through its button', () => {
  const press = jest.fn()
  startPhone().draw(
    <FormGroup
      id="cep"
      testID="field"
      label="CEP"
      mask="00000-000"
      value="01310100"
      cleanButton={false}
      buttonText="Ok"
      buttonOnPress={press}
    />,
  )
  // Eight digits gain the mask's hyphen after the fifth, and a false `cleanButton` takes the clear
  // button from a masked field.
  expect(screen.getByTestId('field')).toHaveProp('value', '01310-100')
  expect(screen.queryByLabelText('Limpar')).toBeNull()
  fireEvent.press(screen.getByText('OK'))
  expect(press).toHaveBeenCalledTimes(1)
})

test('without a mask the field can always be cleared; a hidden button is not displayed', () => {
  // `cleanButton` goes only to the masked field, so the plain one falls back to its default of
  // true.
  startPhone().draw(<FormGroup value="Casa" cleanButton={false} buttonText="Ok" hideButton />)
  screen.getByLabelText('Limpar')
  expect(screen.queryByText('OK')).toBeNull()
})
