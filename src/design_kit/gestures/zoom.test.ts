/*
 * Checks the arithmetic of the zoom without drawing anything: first that a pinch keeps its focal
 * point still, then where a picture settles once it is let go.
 */
import { whole, withinFrame, zoomAt } from './zoom'

const frame = { width: 300, height: 400 }
/** Where a point of the picture, counted from its centre, shows in the frame. */
const shown = ({ scale, x }: typeof whole, place: number) => frame.width / 2 + x + place * scale

test('what lies under the fingers stays under them', () => {
  const once = zoomAt(whole, 2, { x: 250, y: 200 }, frame)
  expect(shown(once, 100)).toBe(250)
  const twice = zoomAt(once, 1.5, { x: 50, y: 80 }, frame)
  // This is `shown` solved for the place: `once` has scale 2 and x = -100, so (50 - 150 + 100) / 2
  // = 0, the picture's centre.
  const under = (50 - frame.width / 2 - once.x) / once.scale
  expect(shown(twice, under)).toBeCloseTo(50)
})

// At scale 2 the picture may move by 300 * (2 - 1) / 2 = 150 across and 400 / 2 = 200 down, hence
// 150 and -200.
test.each([
  ['a picture made smaller', { scale: 0.8, x: 20, y: 0 }, whole],
  ['one moved out of its frame', { scale: 2, x: 400, y: -900 }, { scale: 2, x: 150, y: -200 }],
  ['one that fills its frame', { scale: 3, x: -40, y: 90 }, { scale: 3, x: -40, y: 90 }],
])('lets go, %s comes to rest', (_case, zoom, expected) => {
  expect(withinFrame(zoom, frame)).toEqual(expected)
})
