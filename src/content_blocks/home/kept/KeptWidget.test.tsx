/*
 * Checks that the widget survives content it cannot draw, whether that comes from the device or
 * from the back end. An order whose name is an object makes React throw when it is rendered as
 * text. The boundary then has the cached copies removed, and the widget starts again without them
 * and asks anew.
 */
import { screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../../../testing/phone'
import { keptCopy } from './keptCopy'
import { KeptWidget } from './KeptWidget'
import { useKeptAnswer } from './useKeptAnswer'

type Order = { name: string | object }
const copy = keptCopy<Order>('Order', 'KEPT')

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation())
afterEach(() => jest.restoreAllMocks())

function LastOrder({ copies, answer }: { copies?: ReadonlyMap<string, unknown>; answer: Order }) {
  const order = useKeptAnswer({ copy, copies, ask: async () => answer, follow: () => [] })
  return order ? <Text>{order.name as string}</Text> : null
}

/** Opens the home's widget with what the device kept; the back end answers with an order of the given name. */
function openWidget(kept: Order, answer: Order) {
  const { shell, draw } = startPhone()
  // The kept order goes into storage as well as into the map: the map feeds the first render,
  // while storage shows what was removed or saved afterwards.
  shell.storage.KEPT = JSON.stringify(kept)
  const copies = new Map([['KEPT', kept]])
  draw(
    <KeptWidget
      name="Order"
      copies={copies}
      draw={(sound) => <LastOrder copies={sound} answer={answer} />}
    />,
  )
  return shell
}

test('a copy that breaks the widget is forgotten, and the next answer takes its place', async () => {
  const shell = openWidget({ name: { text: 'Sofá' } }, { name: 'Mesa' })
  expect(await screen.findByText('Mesa')).toBeTruthy()
  expect(shell.storage.KEPT).toBe('{"name":"Mesa"}')
})

test('an answer that breaks the widget isn’t kept', async () => {
  const shell = openWidget({ name: 'Sofá' }, { name: { text: 'Mesa' } })
  expect(screen.getByText('Sofá')).toBeTruthy()
  // The broken render never reaches the effect that saves, and forgetting removes the old copy, so
  // neither order stays in storage.
  await waitFor(() => expect(shell.storage.KEPT).toBeUndefined())
  expect(screen.queryByText('Sofá')).toBeNull()
})
