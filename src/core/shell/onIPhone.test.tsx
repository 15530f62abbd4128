/*
 * Checks two things on iOS: that the native module is told when listening to an event starts and
 * stops, and that a `ShellScreen` shows toasts. Each test starts the phone and switches it to an
 * iPhone before it subscribes or renders.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { playIPhone } from '../../../testing/playIPhone'
import { showToast } from '../../platform/toast'
import { EventManager, ShellScreen } from '.'

afterEach(() => jest.restoreAllMocks())

test('on iOS the module that sends the events knows who listens', () => {
  const { shell } = startPhone()
  playIPhone()
  const listening: string[] = []
  // Works as a stack with the `pop` below: the list ends up empty only if the subscription was
  // matched by a removal.
  const addListener = (event: string) => void listening.push(event)
  Object.assign(shell.modules.EventManager!, { addListener, removeListeners: () => listening.pop() })
  const heard = jest.fn()
  const following = EventManager.addListener('cartDidUpdate', heard)
  expect(listening).toEqual(['cartDidUpdate'])
  shell.emit('cartDidUpdate', 1)
  following.remove()
  // Sent after the removal, so `heard` must still have only the call with 1.
  shell.emit('cartDidUpdate', 2)
  expect(heard.mock.calls).toEqual([[1]])
  expect(listening).toEqual([])
})

test('on iOS a toast shows over the screen and goes by itself', async () => {
  startPhone()
  playIPhone()
  // The screen has no content of its own, so the toast can only come from the host that
  // `ShellScreen` adds on iOS.
  render(<ShellScreen>{null}</ShellScreen>)
  act(() => showToast('código de barras copiado'))
  screen.getByText('código de barras copiado')
  await waitFor(() => expect(screen.queryByText('código de barras copiado')).not.toBeOnTheScreen())
})
