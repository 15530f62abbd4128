/*
 * Checks when the dialog is asked for, by drawing one component again and again with other props
 * and counting the calls to the system's alert.
 */
import { render, screen } from '@testing-library/react-native'
import { Alert } from 'react-native'
import { NotificationAlert } from './NotificationAlert'

test('asks once each time it turns visible, not when it starts so', () => {
  const asked = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined)
  const dialog = (visible: boolean, title = 'Trocar cupom?') => (
    <NotificationAlert visible={visible} title={title} body="O cupom será substituído." />
  )
  render(dialog(true))
  expect(asked).toHaveBeenCalledTimes(0)
  // Starting from true, the steps false, true, true, false, true hold two turns to true; the
  // repeated true adds none.
  for (const visible of [false, true, true, false, true]) screen.rerender(dialog(visible))
  expect(asked).toHaveBeenCalledTimes(2)
  // A new title while it stays visible must not ask again.
  screen.rerender(dialog(true, 'Outro título'))
  expect(asked).toHaveBeenCalledTimes(2)
})
