/*
 * Drives the text field by typing, submitting and pressing, and checks both what it displays and
 * what its owner hears. Some tests hand it a fixed `value`, which shows what the field keeps by
 * itself. Others use `Form`, whose state follows each report, to show that field and owner end up
 * with the same text.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { startPhone } from '../../../testing/phone'
import { InputMask } from './InputMask'
import { TextField, type TextFieldProps } from './TextField'

const input = () => screen.getByTestId('field')
const type = (text: string) => fireEvent.changeText(input(), text)

/** An owner that keeps what the field reports, as most screens do. */
function Form({ onSend, ...props }: TextFieldProps & { onSend: (text: string) => void }) {
  const [kept, setKept] = useState('')
  return (
    <TextField
      {...props}
      testID="field"
      value={kept}
      onChange={setKept}
      onSubmitEditing={() => onSend(kept)}
    />
  )
}

test('tells each edit as the text before it, then as typed, and shows it masked', () => {
  const onChange = jest.fn()
  startPhone().draw(<InputMask testID="field" mask="00000-000" value="12345" onChange={onChange} />)
  type('123456')
  // The first call repeats the text before the edit; the second has the raw digits, without the
  // mask's hyphen.
  expect(onChange.mock.calls).toEqual([['12345'], ['123456']])
  expect(input()).toHaveProp('value', '12345-6')
  expect(input()).toHaveProp('maxLength', 9)
})

test('a changed value replaces what was typed; an unchanged one does not', () => {
  const phone = startPhone()
  const { rerender } = phone.draw(<TextField testID="field" value="Casa" />)
  type('Trabalho')
  // Only the variant differs here, so the typed text stays.
  rerender(<TextField testID="field" value="Casa" variant="error" />)
  expect(input()).toHaveProp('value', 'Trabalho')
  // Going from "Casa" to no value is a change too, and empties the field.
  rerender(<TextField testID="field" />)
  expect(input()).toHaveProp('value', '')
})

test('a submit completes the address, and the owner holds it whole when it hears of the submit', () => {
  const send = jest.fn()
  startPhone().draw(<Form type="email" autocomplete onSend={send} />)
  type('ana@gma')
  screen.getByText('il.com')
  fireEvent(input(), 'submitEditing')
  // `onSend` passes on the state that `Form` last rendered with, so "ana@gma" would arrive here if
  // the submit were told before the completion had been rendered.
  expect(send.mock.calls).toEqual([['ana@gmail.com']])
  expect(input()).toHaveProp('value', 'ana@gmail.com')
  expect(screen.queryByText('il.com')).toBeNull()
})

test('the clear button empties the field for its owner too', () => {
  const [send, cleared] = [jest.fn(), jest.fn()]
  startPhone().draw(<Form onSend={send} cleanButtonPress={cleared} />)
  expect(screen.queryByLabelText('Limpar')).toBeNull()
  type('cupom')
  fireEvent.press(screen.getByLabelText('Limpar'))
  expect(cleared).toHaveBeenCalledTimes(1)
  fireEvent(input(), 'submitEditing')
  expect(send).toHaveBeenCalledWith('')
})

test.each([
  ['what is left of the most', { maxLength: 200, showMaxLength: true }, '188'],
  ['what is there when a least is asked for', { minLength: 10, showMinLength: true }, '12'],
])('counts %s', (_case, limits, count) => {
  // "doze letras!" has 12 characters, which leaves 200 - 12 = 188 of the most.
  startPhone().draw(<TextField {...limits} value="doze letras!" hint="Conte mais" />)
  expect(screen.getByText(count)).toBeOnTheScreen()
  expect(screen.getByText('Conte mais')).toBeOnTheScreen()
})

test('without a hint there is no counter', () => {
  startPhone().draw(<TextField hint={null} maxLength={200} showMaxLength />)
  expect(screen.queryByText('caracteres')).toBeNull()
})
