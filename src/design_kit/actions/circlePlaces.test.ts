/*
 * Pins down the offsets that circlePlaces hands to the items of a menu, with one change to the
 * usual circle per case.
 */
import { circlePlaces } from './circlePlaces'

const circle = { start: 0, radius: 60, step: 60, reverse: true }
/**
 * The cosine of -90 degrees comes out near 6e-17, so offsets are rounded before comparing.
 * Rounding can leave -0, which toEqual tells from 0; adding 0 below evens that out.
 */
const places = (count: number, change: Partial<typeof circle> = {}) =>
  circlePlaces(count, { ...circle, ...change }).map(({ left, top }) => [Math.round(left), Math.round(top)])

test.each<[string, number[][], number[][]]>([
  [
    'counter-clockwise from the top',
    places(3),
    [
      [0, -60],
      [-52, -30],
      [-52, 30],
    ],
  ],
  [
    'clockwise',
    places(2, { reverse: false }),
    [
      [0, -60],
      [52, -30],
    ],
  ],
  [
    'evenly without a step',
    places(4, { step: 0 }),
    [
      [0, -60],
      [-60, 0],
      [0, 60],
      [60, 0],
    ],
  ],
  [
    'six at most around the usual circle',
    places(7).slice(5),
    [
      [52, -30],
      [0, 0],
    ],
  ],
])('places items %s', (_case, placed, expected) =>
  expect(placed.map((at) => at.map((n) => n + 0))).toEqual(expected),
)
