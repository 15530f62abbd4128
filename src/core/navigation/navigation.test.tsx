import { act, fireEvent, screen } from '@testing-library/react-native'
import { useRoute } from '@react-navigation/native'
import { Text } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { useBackKey } from '../shell'
import { BrokenScreen, createNavigation, NavigationRoot, Stack, Tabs, useFocus } from '.'

type Name = 'List' | 'Item' | 'Coupon' | 'Home' | 'Likes' | 'Saved'
const trial = createNavigation<Name>()
let heard: string[] = []
const soFar = () => heard.splice(0)

function Page() {
  const { name } = useRoute()
  useFocus((how) => heard.push(`${name} ${how}`))
  return <Text>{name}</Text>
}
/** Keeps the back key to itself while it is in front. */
function Form() {
  useBackKey(() => heard.push('form'))
  return <Page />
}
const pages = { List: { screen: Page }, Item: { screen: Form }, Coupon: { screen: Page, isDialog: true } }
const drawn = () =>
  screen
    .getAllByText(/^(List|Item|Coupon|Saved)$/, { includeHiddenElements: true })
    .map(({ props }) => (props as { children: string }).children)

function openStack() {
  const phone = startPhone()
  phone.draw(
    <NavigationRoot navigation={trial}>
      <Stack routes={pages} first="List" onBack={(uncovered) => heard.push(`back to ${uncovered}`)} />
    </NavigationRoot>,
  )
  return phone
}
beforeEach(() => void soFar())

test('moves from outside act on the open root, and a screen knows whether it was opened or come back to', () => {
  trial.navigate('Item')
  expect([trial.current(), trial.back()]).toEqual([undefined, false])
  openStack()
  act(() => trial.push('Item', { id: 1 }))
  act(() => trial.push('Coupon'))
  expect(drawn()).toEqual(['List', 'Item', 'Coupon'])
  expect(soFar()).toEqual(['List opened', 'Item opened', 'Coupon opened'])

  act(() => void trial.back())
  expect(soFar()).toEqual(['back to Item', 'Item returned'])
  act(() => trial.push('Coupon'))
  act(() => trial.navigate('Item', { from: 2 }))
  expect(trial.current()).toMatchObject({ name: 'Item', params: { id: 1, from: 2 } })
  expect(soFar()).toEqual(['Coupon opened', 'Item opened'])

  act(() => trial.replace('Coupon'))
  expect(drawn()).toEqual(['List', 'Coupon'])
  act(() => trial.reset('Item'))
  expect(drawn()).toEqual(['Item'])
})

test('a second tap in the same instant opens one screen; another one of its kind opens over it', () => {
  openStack()
  act(() => {
    trial.push('Item', { id: 1, from: ['list'] })
    trial.push('Item', { id: 1, from: ['list'] })
  })
  expect(drawn()).toEqual(['List', 'Item'])
  act(() => trial.push('Item', { id: 2, from: ['list'] }))
  expect(drawn()).toEqual(['List', 'Item', 'Item'])
})

test('a screen that breaks leaves the others, and can be drawn again', () => {
  const quiet = [jest.spyOn(console, 'error'), jest.spyOn(console, 'warn')].map((log) =>
    log.mockImplementation(),
  )
  let isBroken = true
  const Fragile = () => {
    if (isBroken) throw new Error('quebrou')
    return <Page />
  }
  startPhone().draw(
    <BrokenScreen value={(retry) => <Text onPress={retry}>de novo</Text>}>
      <NavigationRoot navigation={trial}>
        <Stack routes={{ ...pages, Item: { screen: Fragile } }} first="List" />
      </NavigationRoot>
    </BrokenScreen>,
  )
  act(() => trial.push('Item'))
  expect(drawn()).toEqual(['List'])
  isBroken = false
  fireEvent.press(screen.getByText('de novo'))
  expect(drawn()).toEqual(['List', 'Item'])
  for (const log of quiet) log.mockRestore()
})

test('each press of the back key does one thing, and the last one closes the root', () => {
  const { shell } = openStack()
  act(() => trial.push('Item'))
  act(() => trial.push('Coupon'))
  soFar()
  act(() => shell.back())
  expect(soFar()).toEqual(['back to Item', 'Item returned'])
  act(() => shell.back())
  expect(soFar()).toEqual(['form'])
  act(() => void trial.back())
  expect(drawn()).toEqual(['List'])
  expect(shell.calls).toEqual([])
  act(() => shell.back())
  expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
})

test("the way back in the shell's bar leads through the screens and out", () => {
  const { shell } = openStack()
  act(() => trial.push('Coupon'))
  act(() => shell.emit('goBack'))
  expect(drawn()).toEqual(['List'])
  act(() => shell.emit('goBack'))
  expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
})

test('tabs keep their stacks, and back leads to the first tab before it closes the root', () => {
  const { draw, shell } = startPhone()
  const onChange = jest.fn()
  const Home = () => <Stack routes={pages} first="List" />
  const Likes = () => <Stack routes={{ Saved: { screen: Page } }} first="Saved" />
  draw(
    <NavigationRoot navigation={trial} onChange={({ index }) => onChange(index)}>
      <Tabs
        routes={{
          Home: { screen: Home, options: { title: 'Para você' } },
          Likes: { screen: Likes, options: { title: 'Favoritos' } },
        }}
      />
    </NavigationRoot>,
  )
  expect(onChange).not.toHaveBeenCalled()
  act(() => trial.push('Coupon'))
  fireEvent.press(screen.getByText('Favoritos'))
  expect(trial.current()?.name).toBe('Saved')
  act(() => shell.back())
  expect(trial.current()?.name).toBe('Coupon')
  act(() => trial.navigate('Likes'))
  expect(onChange.mock.calls).toEqual([[0], [1], [0], [1]])
})
