/*
 * Plays stories from the cards to the end with a clock moved by hand, and checks the picture on
 * screen, the tracked actions and the links opened. The start helper draws two separate rows and
 * returns the tools the tests share. Pictures don't load by themselves here: load has to be called
 * before a picture's time can run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { createGestureController } from 'react-native-gesture-handler/jest-utils'
import { startPhone } from '../../../testing/phone'
import { Stories } from './Stories'

const picture = (name: string, more = {}) => ({ small: `http://pictures/${name}`, ...more })
/**
 * Café has two pictures, the key on the first and the link on the second; Vazia has none and must
 * be left out; Bike has one, so it directly follows Café.
 */
const component = {
  children: [
    {
      _id: 's1',
      storyTitle: 'Café',
      children: [picture('a', { crmKey: 'cafe' }), picture('b', { hotsite: 'pilo://cafe' })],
    },
    { _id: 's2', storyTitle: 'Vazia' },
    { _id: 's3', storyTitle: 'Bike', children: [picture('c')] },
  ],
}

// Time stands still unless a test moves it, which makes the long waits instant.
beforeEach(() => jest.useFakeTimers())
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

/**
 * The second row is there to show that a card opens only its own viewer: queryByTestId throws on
 * two matches, so shown() would fail if both were open.
 */
function start() {
  const phone = startPhone()
  phone.draw(
    <>
      <Stories componentData={component} />
      <Stories componentData={{ children: [{ storyTitle: 'Outra', children: [picture('z')] }] }} />
    </>,
  )
  const shown = () => screen.queryByTestId('story')?.props.source.uri as string | undefined
  return {
    ...phone,
    shown,
    // Stands in for the end of loading, which starts the picture's time.
    load: () => fireEvent(screen.getByTestId('story'), 'loadEnd'),
    press: (name: string) => fireEvent.press(screen.getByRole('button', { name })),
    // Keeps the tracked actions alone and reduces each to its name and storyPos.
    told: () =>
      phone.shell.calls.flatMap(({ operation, args: [name, data] }) =>
        operation === 'trackADBAction' ? [[name, (data as { storyPos: number }).storyPos]] : [],
      ),
  }
}

test('a card opens its own story, whose time runs while its picture shows', () => {
  const { press, shown, load, told } = start()
  expect(screen.queryByText('Vazia')).toBeNull()
  press('Café')
  // Twenty seconds pass without a loaded picture, and the first one must still be there.
  pass(20000)
  expect(shown()).toBe('http://pictures/a')
  load()
  pass(6000)
  expect(shown()).toBe('http://pictures/b')
  press('Próxima foto')
  expect(shown()).toBe('http://pictures/c')
  load()
  pass(6000)
  pass(500)
  expect(shown()).toBeUndefined()
  // Steps made by time leave no entry, neither from a to b nor at the end; the press on the button
  // does.
  expect(told()).toEqual([
    ['PILO:Stories:Click', 1],
    ['PILO:Stories', 1],
    ['PILO:Stories:Click:Forward', 2],
  ])
})

test('a long press halts a picture until a moment after the finger has left', () => {
  const { press, shown, load } = start()
  press('Café')
  load()
  const zone = screen.getByRole('button', { name: 'Próxima foto' })
  fireEvent(zone, 'longPress')
  // The header, and with it the way out, is hidden during the halt.
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull()
  // Time under the finger must not count, however long it is.
  pass(20000)
  fireEvent(zone, 'pressOut')
  pass(800)
  expect(screen.getByRole('button', { name: 'Fechar' })).toBeOnTheScreen()
  expect(shown()).toBe('http://pictures/a')
  // The picture gets its time after the halt and then gives way to the next.
  pass(6100)
  expect(shown()).toBe('http://pictures/b')
})

test('swipes change the story, follow its link and leave', async () => {
  const { press, shown, told, shell } = start()
  const swipe = (translationX: number, translationY: number) => {
    // The name must equal the testID that StoryViewer gives its swipes.
    const finger = createGestureController('stories')
    act(() => {
      finger.begin()
      finger.activate()
      finger.end({ translationX, translationY })
    })
  }
  press('Café')
  swipe(-90, 10)
  expect(shown()).toBe('http://pictures/c')
  swipe(90, 10)
  // Going back enters Café at its last picture, b, although it was left at a.
  expect(shown()).toBe('http://pictures/b')
  swipe(10, -90)
  // The link opens 700 ms after the viewer is closed; the async clock also lets promises settle on
  // the way.
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(shell.links).toEqual(['pilo://cafe'])
  // The key stands on picture a while the swipe was made on b: it goes with the story, not with
  // the picture.
  expect(shell.calls).toContainEqual(
    expect.objectContaining({ operation: 'setExternalParameters', args: [{ chave: 'cafe' }, true] }),
  )
  expect(shown()).toBeUndefined()
  press('Bike')
  // Bike is the last story, so a swipe onwards closes the viewer and is tracked as a close.
  swipe(-90, 0)
  expect(
    told()
      .slice(-3)
      .map(([name]) => name),
  ).toEqual(['PILO:Stories:Click', 'PILO:Stories', 'PILO:Stories:Click:Close'])
})
