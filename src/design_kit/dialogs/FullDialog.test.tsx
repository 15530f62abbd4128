/*
 * Checks on a simulated iPhone that dialogs take turns: one comes up only after another has gone,
 * an inner one leaves before the one around it, and one called back midway first goes completely.
 * Time is faked, so each test can look at the moment in between.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { FullDialog } from './FullDialog'
import { SlidingLayer } from './SlidingLayer'

/**
 * The text is also the key, so React treats two dialogs as separate ones and never reuses one for
 * the other.
 */
const dialog = (text: string, visible?: boolean) => (
  <FullDialog key={text} aria-label={text} visible={visible} onClose={() => undefined}>
    <Text>{text}</Text>
  </FullDialog>
)

/** An iPhone, where what is due soon comes when the test says so. */
function startIPhone() {
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.useFakeTimers()
  return startPhone()
}
/**
 * Long enough for a new dialog to come up too early, but too short for its turn to have come.
 */
const soon = () => act(() => jest.advanceTimersByTimeAsync(50))
// The order counts: unmounting may leave timers behind, which must run while the clock is still
// fake. Restoring the mocks also gives Platform.OS its own value back.
afterEach(() => {
  // The next test begins once the last dialog has gone, too.
  cleanup()
  jest.runAllTimers()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

// In the first case both dialogs stay mounted and swap `visible`; in the second, one is removed
// from the tree as the other is added.
test.each([
  ['closes', (isFirst: boolean) => [dialog('CPF', isFirst), dialog('ativado', !isFirst)]],
  ['is dropped', (isFirst: boolean) => [isFirst && dialog('CPF'), !isFirst && dialog('ativado')]],
])('on iOS a dialog comes up only once the one that %s before it has gone', async (_how, dialogs) => {
  const { rerender } = startIPhone().draw(<>{dialogs(true)}</>)
  await screen.findByText('CPF')
  rerender(<>{dialogs(false)}</>)
  await soon()
  expect(screen.queryByText('ativado')).toBeNull()
  await screen.findByText('ativado')
  expect(screen.queryByText('CPF')).toBeNull()
})

test('on iOS a dialog that closes lets the one in it go first', async () => {
  const both = (visible: boolean) => (
    <SlidingLayer aria-label="filtros" visible={visible}>
      <Text>filtros</Text>
      <SlidingLayer aria-label="marcas" visible>
        <Text>marcas</Text>
      </SlidingLayer>
    </SlidingLayer>
  )
  const { rerender } = startIPhone().draw(both(true))
  await screen.findByText('marcas')
  rerender(both(false))
  await waitFor(() => expect(screen.queryByText('marcas')).not.toBeOnTheScreen())
  // Throws if the outer dialog has already left along with the inner one.
  screen.getByText('filtros')
  await waitFor(() => expect(screen.queryByText('filtros')).not.toBeOnTheScreen())
})

test('on iOS a dialog that is called back while it goes comes up anew', async () => {
  const { rerender } = startIPhone().draw(dialog('CPF', true))
  await screen.findByText('CPF')
  // Hidden and shown again without a pause; the text must still be absent in between before it
  // returns.
  rerender(dialog('CPF', false))
  rerender(dialog('CPF', true))
  await soon()
  expect(screen.queryByText('CPF')).toBeNull()
  await screen.findByText('CPF')
})
