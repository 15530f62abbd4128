/*
 * Presses a button whose handler returns promises that the test settles by hand, and counts how
 * many presses reach the handler.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Button } from '../forms/Button'

test('a button waits for the promise of its press, whether that is kept or not', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const settles: (() => void)[] = []
  const { draw } = startPhone()
  // The list is still empty at the first press, so that promise will be rejected; the later ones
  // resolve.
  const save = () =>
    new Promise<void>((resolve, reject) =>
      settles.push(settles.length ? resolve : () => reject(new Error('503'))),
    )
  draw(<Button value="salvar" onPress={save} />)
  const press = () => fireEvent.press(screen.getByText('SALVAR'))
  // Both presses come before the next render, so disabling the button through state alone would be
  // too late.
  act(() => (press(), press()))
  expect(settles).toHaveLength(1)
  await act(async () => settles[0]?.())
  press()
  press()
  expect(settles).toHaveLength(2)
})
