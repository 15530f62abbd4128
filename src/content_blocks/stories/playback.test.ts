/*
 * Drives the moves of the stories viewer as plain values, without a screen or a clock: time passes
 * by applying `tick` as often as needed. Positions are compared as short texts, such as "0.2" for
 * the third picture of the first story, or "closed". The table checks single moves, and the tests
 * below it check what many ticks add up to.
 */
import { move, shareOf, showing, type MoveName, type Playback } from './playback'

/** Stories of three, one and two pictures. */
const pictures = [3, 1, 2]
const place = ({ isOpen, story, picture }: Playback) => (isOpen ? `${story}.${picture}` : 'closed')

test.each<[MoveName, from: [story: number, picture: number], to: string]>([
  ['next', [0, 0], '0.1'],
  ['next', [0, 2], '1.0'],
  ['next', [2, 1], 'closed'],
  ['previous', [0, 1], '0.0'],
  ['previous', [1, 0], '0.2'],
  ['previous', [0, 0], '0.0'],
  ['nextStory', [0, 0], '1.0'],
  ['nextStory', [2, 0], 'closed'],
  ['previousStory', [1, 0], '0.2'],
  ['previousStory', [0, 1], 'closed'],
  ['close', [1, 0], 'closed'],
])('%s from %j leads to %s', (name, from, to) => {
  // Starting at 30 ticks proves that a move to a picture begins its time at 0. Closing keeps the
  // ticks, so closed results are exempt.
  const next = move({ ...showing(...from), ticks: 30 }, name, pictures)
  expect([place(next), to === 'closed' || next.ticks === 0]).toEqual([to, true])
})

const pass = (at: Playback, ticks: number) =>
  Array.from({ length: ticks }).reduce<Playback>((now) => move(now, 'tick', pictures), at)

test('a picture shows for six seconds, its bar full for the last half', () => {
  // 53 ticks fill 53 × 0.0185 = 0.98 of the bar; 55 would give 1.0175, which is cut to 1.
  expect(shareOf(pass(showing(0), 53))).toBeLessThan(1)
  expect(shareOf(pass(showing(0), 55))).toBe(1)
  expect(place(pass(showing(0), 59))).toBe('0.0')
  expect(place(pass(showing(0), 60))).toBe('0.1')
  // The stories have 3 + 1 + 2 = 6 pictures of 60 ticks each.
  expect(place(pass(showing(0), 6 * 60))).toBe('closed')
})

test('a pause keeps the time that is left, and what is closed stays closed', () => {
  const paused = move(pass(showing(0), 40), 'pause', pictures)
  const resumed = move(pass(paused, 100), 'resume', pictures)
  // The pause takes one tick back, so 40 becomes 39, and the 100 ticks during it count for
  // nothing. 20 more make 59, and the next one turns to the second picture.
  expect(place(pass(resumed, 20))).toBe('0.0')
  expect(place(pass(resumed, 21))).toBe('0.1')
  expect(move(move(paused, 'close', pictures), 'resume', pictures).isOpen).toBe(false)
})
