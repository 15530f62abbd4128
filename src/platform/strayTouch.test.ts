import { isStray } from './strayTouch'

let now = 0

/** Touches by what they meet, the time since the one before, and where; tells which were stray. */
const straysOf = (...touches: [target: string, after: number, pageY?: number][]) => {
  now += 10_000
  return touches.filter(([target, after, pageY = 500]) =>
    isStray({ target, pageX: 100, pageY, timestamp: (now += after) }),
  ).length
}

test.each<[string, Parameters<typeof straysOf>, number]>([
  [
    'what has opened under the finger',
    [
      ['open', 0],
      ['address', 120],
    ],
    1,
  ],
  [
    'the same, a third time',
    [
      ['open', 0],
      ['address', 120],
      ['address', 120],
    ],
    2,
  ],
  [
    'the same thing again',
    [
      ['more', 0],
      ['more', 120],
      ['more', 120],
    ],
    0,
  ],
  [
    'another thing beside it',
    [
      ['one', 0],
      ['other', 120, 560],
    ],
    0,
  ],
  [
    'another thing in its place, later',
    [
      ['open', 0],
      ['address', 500],
    ],
    0,
  ],
])('a quick touch on %s', (_what, touches, strays) => {
  expect(straysOf(...touches)).toBe(strays)
})
