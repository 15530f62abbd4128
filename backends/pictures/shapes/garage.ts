/*
 * Creates SVG markup for vehicle, workshop and garden items, joining pen strings from back to
 * front. Palette colours mark the casings, while steel, night and hex greys stand for metal and
 * rubber. Each function works alone and keeps no state.
 */
import { box, disc, ring, form, line, boxes, around, night, steel, paper, type Shapes } from './pen'

/** For the car, the workshop and the yard. */
export const garage: Shapes = {
  // Takes no palette, so a tyre looks the same whatever colours the caller passes. One spoke is
  // repeated five times about 100, 100, and the hub comes last to cover the inner ends.
  tyre: () =>
    disc(100, 100, 76, '#23262b') +
    ring(100, 100, 70, 8, '#3a3f46') +
    disc(100, 100, 48, steel) +
    disc(100, 100, 42, '#eef1f5') +
    around(100, 100, 5, form('M93 98l-5-38h24l-5 38z', '#9aa3ad')) +
    disc(100, 100, 11, '#5b636d'),
  battery: ({ main, dark, light }) =>
    boxes(22, 16, 3, steel, [52, 52], [126, 52]) +
    box(28, 66, 144, 102, 8, main) +
    box(28, 66, 144, 22, 8, dark) +
    box(46, 102, 108, 44, 4, light) +
    line('M60 124h18M122 124h18M131 115v18', 5, dark),
  helmet: ({ main, dark, light }) =>
    form('M22 124a78 78 0 0 1 156 0v30q0 14-14 14H60q-38 0-38-44z', main) +
    form('M88 88h82q10 16 8 44h-72q-22 0-26-20 0-24 8-24z', night) +
    form('M98 96h60q8 8 10 18H92q0-14 6-18z', '#ffffff33') +
    line('M40 84q20-30 62-30', 7, light) +
    box(104, 146, 60, 8, 4, dark) +
    disc(72, 118, 7, dark),
  drill: ({ main, dark }) =>
    line('M150 78h38', 6, steel) +
    form('M48 92h42l-8 66H38z', dark) +
    form('M30 52h90q14 0 14 14v24q0 14-14 14H42q-22 0-22-26t10-26z', main) +
    box(132, 62, 22, 32, 5, night) +
    box(88, 104, 11, 20, 4, night) +
    box(26, 148, 74, 28, 8, main) +
    box(26, 148, 74, 9, 4, night) +
    line('M44 68h46M44 80h30', 5, dark),
  toolbox: ({ main, dark, light }) =>
    line('M68 70V52q0-12 12-12h40q12 0 12 12v18', 11, dark) +
    box(18, 68, 164, 108, 12, main) +
    box(18, 68, 164, 34, 12, dark) +
    boxes(22, 26, 4, steel, [46, 92], [132, 92]) +
    box(82, 126, 36, 24, 5, light),
  // The lid ends at y 84 and the bowl starts at 88. The steel rim, y 82 to 90, is painted over
  // both and closes that gap, so moving either half means checking the rim.
  grill: ({ main, dark }) =>
    line('M66 124l-20 48M134 124l20 48M54 152h92', 6, steel) +
    form('M30 88h140q-6 48-70 48T30 88z', night) +
    form('M30 84q6-52 70-52t70 52z', main) +
    box(24, 82, 152, 8, 4, steel) +
    line('M86 28h28', 9, dark) +
    disc(46, 168, 8, night) +
    disc(100, 62, 9, paper),
}
