/*
 * Checks which step follows from a saved game and when the day changes. The cases vary two base
 * games, one with turned cards and one with a started deck, against a fixed day.
 */
import { dayOf, stepOf } from './dailyGame'

const today = '2026-12-17'
/**
 * The null date belongs to a game whose deck hasn't been fetched yet, so it can't be out of date.
 */
const turned = {
  skipOnboarding: true,
  isSorted: true,
  isStarted: false,
  date: null,
  isTinderCompleted: false,
  likedProductsIndexes: [],
  numberSorted: 12,
}
const started = { ...turned, isStarted: true, date: today }

test.each([
  ['who comes for the first time', { ...turned, skipOnboarding: false, isSorted: false }, 'explanation'],
  ['who knows how it goes', { ...turned, isSorted: false }, 'cards'],
  ['who has turned the cards, on whatever day', turned, 'congratulations'],
  ['who is in the midst of it', started, 'deck'],
  [
    'who has seen all of it and liked some',
    { ...started, isTinderCompleted: true, likedProductsIndexes: [3] },
    'liked',
  ],
  ['who has liked none', { ...started, isTinderCompleted: true }, 'nothingLiked'],
  ["who didn't finish yesterday", { ...started, date: '2026-12-16' }, 'cards'],
])('%s', (_case, game, step) => expect(stepOf(game, today)).toBe(step))

// 21:00 at UTC-3 is midnight in UTC, so a minute earlier still counts as the 17th.
test("the game's day turns in the evening of Brasília", () => {
  expect(dayOf(Date.parse('2026-12-17T20:59:00-03:00'))).toBe('2026-12-17')
  expect(dayOf(Date.parse('2026-12-17T21:00:00-03:00'))).toBe('2026-12-18')
})
