/*
 * Builds SVG markup for household machines, with one arrow function per key. A caller picks a key
 * and passes a palette; the function hands coordinates and colours to the pen helpers and joins
 * the strings they return. Joined order is paint order, so a body comes before its details, and
 * parts that should vanish behind it come first. Palette colours tint the casing, while hex
 * literals and imported colours stay the same in any palette. No state is shared and no drawing
 * depends on another.
 */
import {
  box,
  disc,
  oval,
  ring,
  form,
  line,
  discs,
  boxes,
  around,
  glass,
  night,
  steel,
  paper,
  green,
  type Shapes,
} from './pen'

/** What runs in kitchen, laundry and bathroom. */
export const appliances: Shapes = {
  // The body runs from y 14 to 14 + 162 = 176, a ground line many of these drawings share. The
  // dark strip at y 72 splits it into two doors, with one handle above and one below.
  fridge: ({ main, dark }) =>
    box(54, 14, 92, 162, 8, main) +
    box(54, 72, 92, 3, 0, dark) +
    box(64, 40, 5, 24, 2, dark) +
    box(64, 84, 5, 40, 2, dark) +
    box(108, 30, 26, 20, 3, night) +
    line('M114 40h14', 2, '#7fd0ff'),
  // discs takes one radius and fill, then the centres: five knobs 21 apart, from 58 to 142,
  // balanced around x 100. The oven window's last hex pair, 55, is an opacity of about a third, so
  // the night door darkens it.
  stove: ({ main, dark }) =>
    box(38, 66, 124, 110, 6, main) +
    box(38, 58, 124, 10, 3, night) +
    line('M52 54h28M120 54h28', 6, night) +
    discs(6, dark, [58, 82], [79, 82], [100, 82], [121, 82], [142, 82]) +
    box(52, 98, 96, 62, 5, night) +
    box(60, 106, 80, 46, 3, '#f2a65a55') +
    box(52, 92, 96, 4, 2, steel),
  // The water's wave spans 62 units, from x 69 to 131, and closes with an arc of radius 33. That
  // fits the 66-wide opening of the night disc; a wider wave would spill onto the steel rim.
  washer: ({ main, dark }) =>
    box(42, 38, 116, 138, 8, main) +
    box(42, 38, 116, 24, 8, dark) +
    disc(60, 50, 6, steel) +
    box(100, 44, 44, 12, 3, night) +
    disc(100, 118, 42, steel) +
    disc(100, 118, 33, night) +
    form('M69 122q16-12 31 0t31 0a33 33 0 0 1-62 0z', glass),
  microwave: ({ main, dark }) =>
    box(18, 62, 164, 102, 8, main) +
    box(30, 74, 102, 78, 5, night) +
    box(38, 82, 86, 62, 3, '#ffffff22') +
    box(142, 74, 30, 16, 3, night) +
    discs(5, dark, [149, 100], [165, 100], [149, 116], [165, 116], [149, 132], [165, 132]),
  fryer: ({ main, dark, light }) =>
    form('M58 40q42-18 84 0l12 120q0 16-16 16H62q-16 0-16-16z', main) +
    box(58, 96, 84, 62, 10, dark) +
    box(86, 108, 28, 50, 9, light) +
    disc(100, 66, 17, night) +
    line('M100 66l7-9', 3, '#fff'),
  coffee: ({ main, dark }) =>
    box(46, 34, 104, 34, 8, main) +
    box(46, 60, 34, 104, 4, main) +
    box(40, 160, 120, 16, 6, dark) +
    box(100, 68, 22, 12, 2, steel) +
    line('M106 84v16M116 84v16', 3, '#6b3f22') +
    form('M92 112h40l-5 40q-1 8-8 8h-14q-7 0-8-8z', paper) +
    ring(134, 130, 9, 4, paper) +
    disc(63, 50, 6, steel),
  // The drink must follow the jug's slanted walls. At y 76 the jug spans about 70.4 to 131.6, so
  // the drink starts at 70 to 131, and both end at 75 to 127 on y 118.
  blender: ({ main, dark }) =>
    form('M66 36h70l-9 82H75z', '#bcd8ee') +
    form('M70 76h61l-4 42H75z', '#f28ca0') +
    box(62, 24, 78, 14, 6, dark) +
    line('M136 50q26 0 22 26-3 18-24 22', 7, dark) +
    form('M72 118h58l14 50q0 8-8 8H66q-8 0-8-8z', main) +
    disc(101, 148, 12, steel),
  // One blade is drawn, and around repeats it three times about the hub at 100, 78. The guard
  // rings come after the blades so they lie in front. The pale disc reaches y 136 and hides the
  // top of the pole.
  fan: ({ main, dark, light }) =>
    box(94, 120, 12, 44, 2, dark) +
    box(60, 162, 80, 14, 7, main) +
    disc(100, 78, 58, '#eef2f6') +
    around(100, 78, 3, form('M100 78q-8-50 22-48 26 10-22 48z', main)) +
    ring(100, 78, 58, 5, dark) +
    ring(100, 78, 40, 1.5, dark) +
    disc(100, 78, 10, light),
  vacuum: ({ main, dark }) =>
    oval(100, 130, 76, 44, dark) +
    oval(100, 118, 76, 44, main) +
    oval(100, 106, 26, 14, dark) +
    oval(100, 102, 26, 14, steel) +
    disc(100, 140, 4, '#6fe3a1'),
  dryer: ({ main, dark, light }) =>
    form('M34 56h80a34 34 0 0 1 0 68H34z', main) +
    box(20, 62, 18, 56, 4, dark) +
    disc(114, 90, 20, light) +
    disc(114, 90, 9, dark) +
    form('M94 122h30l-8 50q-1 4-5 4h-10q-5 0-5-4z', dark) +
    box(103, 136, 10, 16, 4, light),
  aircon: ({ main, dark }) =>
    box(12, 44, 176, 66, 16, main) +
    box(28, 92, 144, 9, 4, dark) +
    line('M146 64h18', 5, green) +
    line('M30 62h40', 3, dark) +
    line('M56 122q-10 14 0 30M100 122q-10 18 0 38M144 122q-10 14 0 30', 6, glass),
  purifier: ({ main, dark }) =>
    box(54, 20, 92, 156, 14, main) +
    box(66, 34, 68, 46, 8, night) +
    form('M100 40q13 15 13 22a13 13 0 0 1-26 0q0-7 13-22z', glass) +
    box(66, 92, 68, 72, 8, dark) +
    box(92, 90, 16, 16, 3, steel) +
    form('M84 122h32l-4 38H88z', '#dcecf8') +
    form('M86 138h28l-2 22H88z', glass),
  // Order matters here: the beaters start at y 84 and end below the bowl's top edge at 108. Bowl
  // and head are painted later and cover both ends, leaving only the middle of the beaters in
  // view.
  mixer: ({ main, dark, light }) =>
    box(30, 158, 128, 18, 9, dark) +
    box(122, 62, 34, 104, 12, main) +
    line('M78 84v34M70 118q8 14 16 0', 6, dark) +
    form('M36 108h84q0 44-26 50H62q-26-6-26-50z', steel) +
    box(32, 104, 92, 8, 4, paper) +
    box(34, 30, 126, 56, 28, main) +
    box(34, 54, 126, 7, 0, light) +
    disc(138, 112, 8, light),
  iron: ({ main, dark, light }) =>
    line('M78 92q-4-48 38-48h22q26 0 26 46', 15, dark) +
    form('M18 152q10-64 92-68h54q8 0 9 8l9 60z', main) +
    box(12, 150, 172, 18, 8, steel) +
    disc(124, 118, 17, light) +
    line('M124 118l8-9', 4, dark) +
    line('M40 138q12-24 38-32', 4, light),
  // The side handles go first, so the pot covers the inner 6 units of each: the left one ends at
  // 40 and the pot begins at 34. The steel band, y 82 to 93, hides the joint between lid and pot.
  ricecooker: ({ main, dark, light }) =>
    boxes(26, 15, 7, dark, [14, 100], [160, 100]) +
    form('M34 88h132v52q0 36-36 36H70q-36 0-36-36z', main) +
    form('M32 86q6-44 68-44t68 44z', '#dcecf8') +
    box(28, 82, 144, 11, 5, steel) +
    box(86, 32, 28, 14, 6, dark) +
    box(74, 114, 52, 42, 9, night) +
    disc(88, 142, 5, green) +
    line('M84 126h32', 5, light),
}
