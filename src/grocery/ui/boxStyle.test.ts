/*
 * Checks how `boxStyle` settles competing settings, and which displays count as small. The tables
 * give the settings, whether the device is small and the expected numbers from the theme's
 * spacing, so a change to that scale changes them too.
 */
import { boxStyle, type BoxSettings } from './boxStyle'
import { isSmallDisplay } from './deviceSize'

/**
 * Lists the four sides clockwise from the top, the order of the expected arrays.
 */
const spaces = (style: ReturnType<typeof boxStyle>, kind: 'margin' | 'padding') =>
  (['Top', 'Right', 'Bottom', 'Left'] as const).map((side) => style[`${kind}${side}`])

// In the axis case the top takes its own 20, the bottom the vertical gutter's 5, and left and
// right fall through to the inner gutter's 10.
test.each<[string, BoxSettings, boolean, number[]]>([
  ['nothing', {}, false, [0, 0, 0, 0]],
  ['the inner gutter', { gutterInner: 'sm' }, false, [10, 10, 10, 10]],
  ['a side over the gutter', { gutterInner: 'sm', paddingTop: 'md' }, false, [20, 10, 10, 10]],
  [
    'an axis between both',
    { gutterInner: 'sm', gutterVertical: 'xs', paddingTop: 'md' },
    false,
    [20, 10, 5, 10],
  ],
  ['a side on a small device', { paddingLeft: 'md' }, true, [0, 0, 0, 20]],
  ['a gutter for small devices', { gutterInner: 'md', gutterInnerSm: 'xs' }, true, [5, 5, 5, 5]],
])('pads by %s', (_case, settings, isSmall, expected) => {
  expect(spaces(boxStyle(settings, isSmall), 'padding')).toEqual(expected)
})

// On a small device a plain `marginTop` counts for nothing, so the outer gutter alone sets all
// four sides.
test.each<[string, BoxSettings, boolean, number[]]>([
  ['a side', { gutterOuter: 'xs', marginTop: 'md' }, false, [20, 5, 5, 5]],
  ['nothing on a small device', { marginTop: 'md' }, true, [0, 0, 0, 0]],
  ['what is meant for small devices', { marginTopSm: 'md' }, true, [20, 0, 0, 0]],
  ['the outer gutter there', { marginTop: 'md', gutterOuterSm: 'sm' }, true, [10, 10, 10, 10]],
])('keeps away by %s', (_case, settings, isSmall, expected) => {
  expect(spaces(boxStyle(settings, isSmall), 'margin')).toEqual(expected)
})

test('a corner has its own shape, else that of its side, else that of all', () => {
  const settings: BoxSettings = { radius: 'round', radiusBottom: 'ellipsis', radiusBottomLeft: 'circle' }
  expect(boxStyle(settings, false)).toMatchObject({
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 30,
    borderBottomLeftRadius: 100,
  })
})

// Swapping 480 and 800 must not matter, and 240 by 320 lies below Android's lower bound.
test.each([
  ['android', 1080, 1920, false],
  ['android', 480, 800, true],
  ['android', 800, 480, true],
  ['android', 240, 320, false],
  ['ios', 320, 480, true],
  ['ios', 640, 1136, false],
])('on %s a display of %i by %i pixels is small: %s', (os, width, height, isSmall) => {
  expect(isSmallDisplay(os, width, height)).toBe(isSmall)
})
