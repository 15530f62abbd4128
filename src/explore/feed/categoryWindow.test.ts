/*
 * Feeds each returned offset into the next call, and checks that every category takes the first
 * place once in as many turns as there are categories.
 */
import { categoryWindow } from './categoryWindow'

test.each([1, 2, 3, 4, 6, 7])('of %i categories each comes first in its turn', (count) => {
  const categories = Array.from({ length: count }, (_, place) => place)
  const first = new Set<number>()
  let offset = 0
  for (let turn = 0; turn < count; turn++) {
    const { window, next } = categoryWindow(categories, offset)
    expect(new Set(window).size).toBe(Math.min(3, count))
    first.add(window[0]!)
    offset = next
  }
  expect(first.size).toBe(count)
})

test('four categories are taken three at a time, in turn', () => {
  let offset = 0
  const windows = [0, 1, 2, 3].map(() => {
    const { window, next } = categoryWindow([0, 1, 2, 3], offset)
    offset = next
    return [window.join(''), next]
  })
  // Returned offsets run from 1 to the count, so the last one is 4, not 0. The modulo makes 4
  // start at the first category again.
  expect(windows).toEqual([
    ['012', 3],
    ['301', 2],
    ['230', 1],
    ['123', 4],
  ])
})
