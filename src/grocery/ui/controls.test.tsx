/*
 * Exercises the controls through rendered screens: presses and their tracking, the passing of
 * focus within a form, the resting place of labels, and stars. Fields are rendered through a small
 * wrapper that holds their text, since `InputField` shows only the value it is given.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { maskCep } from '../../offers'
import { groceryAnalytics } from '../analytics'
import { Button } from './Button'
import { Form } from './Form'
import { InputField, type InputFieldProps } from './InputField'
import { Rating } from './Rating'

test('of a burst of presses a button counts the first one', () => {
  const onPress = jest.fn()
  render(<Button text="Salvar" onPress={onPress} />)
  // All three presses come in one go, with no wait between them.
  for (const _press of [1, 2, 3]) fireEvent.press(screen.getByText('Salvar'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a disabled button does nothing, though the press is told of', () => {
  const onPress = jest.fn()
  const told = jest.fn()
  groceryAnalytics.addListener('click_button', told)
  render(<Button text="Salvar" disabled trackData={{ type: 'save' }} onPress={onPress} />)
  fireEvent.press(screen.getByText('Salvar'))
  // The tracking wraps the press handler from outside, so it can report a press that the button
  // itself then ignores.
  expect(told).toHaveBeenCalledWith({ type: 'save' })
  expect(onPress).not.toHaveBeenCalled()
})

test('a full field hands the focus on to the next one, with its text in form', () => {
  render(
    <Form>
      <Field label="CEP" format={maskCep} maxLength={9} submitOnReachEnd />
      <Field label="Número" />
    </Form>,
  )
  const [, field] = screen.UNSAFE_getAllByType(TextInput)
  // The spy has to be in place before the typing, as the focus moves during the change event
  // itself.
  const next = jest.spyOn(field?.instance as TextInput, 'focus')
  const cep = screen.getByLabelText('CEP')
  fireEvent.changeText(cep, '0131010')
  expect(next).not.toHaveBeenCalled()
  // The eighth digit makes the formatted text 9 long with its hyphen, which equals `maxLength` and
  // submits. The length is measured after formatting, not on the typed text.
  fireEvent.changeText(cep, '01310100')
  expect(next).toHaveBeenCalledTimes(1)
  expect(cep).toHaveProp('value', '01310-100')
})

test('a label rests in an empty field, but never over an example', () => {
  render(
    <>
      <Field label="Rua" />
      <Field label="CEP" placeholder="00000-000" />
    </>,
  )
  // Finds the label even where it is hidden from screen readers.
  const label = (text: string) => screen.getByText(text, { includeHiddenElements: true })
  expect(label('Rua')).toHaveStyle({ top: 16 })
  expect(label('CEP')).toHaveStyle({ top: 0 })
})

function Field(props: Partial<InputFieldProps>) {
  const [value, setValue] = useState('')
  // `value` and `onChangeText` come after the spread, so a test can't replace them by accident.
  return <InputField {...props} value={value} onChangeText={setValue} />
}

test('stars are given by a press, and a new rating replaces them', async () => {
  const onChange = jest.fn()
  const { rerender } = render(<Rating rating={3} onChange={onChange} />)
  const given = () => screen.getAllByRole('button', { selected: true }).length
  await userEvent.press(screen.getByLabelText('5 estrelas'))
  expect(onChange).toHaveBeenCalledWith(5)
  expect(given()).toBe(5)
  // The caller's 2 differs from the 3 against which the five stars were given, so those are
  // dropped.
  rerender(<Rating rating={2} onChange={onChange} />)
  expect(given()).toBe(2)
  rerender(<Rating rating={2} readonly onChange={onChange} />)
  await userEvent.press(screen.getByLabelText('4 estrelas'))
  expect(given()).toBe(2)
})
