import { act, render, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { playIPhone } from '../../../testing/playIPhone'
import { FullDialog, SafeAreaView, SlidingLayer } from '../../design_kit'
import { ShellScreen } from '../shell'
import { createNavigation, NavigationRoot, Stack } from '.'

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<object>('react-native-safe-area-context'),
  initialWindowMetrics: {
    insets: { top: 59, bottom: 34, left: 0, right: 0 },
    frame: { x: 0, y: 0, width: 393, height: 852 },
  },
}))
afterEach(() => jest.restoreAllMocks())

/** Outlives each test, as the status bar is only told of changes. */
let clock = ''
const StatusBarManager = {
  setStyle: (style: string) => (clock = style.replace('-content', '')),
  setHidden: () => undefined,
  setNetworkActivityIndicatorVisible: () => undefined,
}

function startIPhone() {
  const { shell } = startPhone()
  playIPhone()
  Object.assign(shell.modules, { StatusBarManager })
  return shell
}

const trial = createNavigation<'Red' | 'Barred' | 'Pale' | 'Dialog'>()
const Page = () => <Text>página</Text>
const barOf = (backgroundColor: string) => ({ headerShown: true, headerStyle: { backgroundColor } })
const routes = {
  White: { screen: Page },
  Red: { screen: Page, edges: { top: '#e60014', bottom: 'white' } },
  Barred: { screen: Page, options: barOf('#4d1d78') },
  Pale: { screen: Page, options: barOf('#f1f1f1') },
  Dialog: { screen: Page, isDialog: true, edges: { bottom: 'white' } },
}
const openStack = (id: string, first: keyof typeof routes) =>
  render(
    <ShellScreen id={id}>
      <NavigationRoot navigation={trial}>
        <Stack routes={routes} first={first} />
      </NavigationRoot>
    </ShellScreen>,
  )

test.each(['Red', 'Barred', 'Dialog'] as const)(
  'the clock can be read on %s, on what lies over it, and on the way back',
  async (name) => {
    startIPhone()
    openStack('1', 'White')
    await waitFor(() => expect(clock).toBe('dark'))
    act(() => trial.push(name))
    await waitFor(() => expect(clock).toBe('light'))
    act(() => trial.push('Pale'))
    await waitFor(() => expect(clock).toBe('dark'))
    act(() => void trial.back())
    await waitFor(() => expect(clock).toBe('light'))
    act(() => void trial.back())
    await waitFor(() => expect(clock).toBe('dark'))
  },
)

test("of the shell's screens the one in front decides, whichever was opened last", async () => {
  const shell = startIPhone()
  openStack('1', 'White')
  await waitFor(() => expect(clock).toBe('dark'))
  openStack('2', 'Red')
  await waitFor(() => expect(clock).toBe('light'))
  act(() => shell.emit('screenDidAppear', { screen_id: '1' }))
  await waitFor(() => expect(clock).toBe('dark'))
  act(() => shell.emit('screenDidAppear', { screen_id: '2' }))
  await waitFor(() => expect(clock).toBe('light'))
})

test('a dialog over the whole window decides while it is there', async () => {
  startIPhone()
  openStack('1', 'White')
  const dialogs = (open?: 'page' | 'story') => (
    <>
      <FullDialog aria-label="Filtros" visible={open === 'page'} onClose={() => undefined}>
        <SafeAreaView style={{ backgroundColor: '#e60014' }} />
      </FullDialog>
      <SlidingLayer
        aria-label="História"
        whole
        visible={open === 'story'}
        style={{ backgroundColor: 'black' }}
      />
    </>
  )
  const { rerender } = render(dialogs())
  await waitFor(() => expect(clock).toBe('dark'))
  for (const open of ['page', 'story'] as const) {
    rerender(dialogs(open))
    await waitFor(() => expect(clock).toBe('light'))
    rerender(dialogs())
    await waitFor(() => expect(clock).toBe('dark'))
  }
})
