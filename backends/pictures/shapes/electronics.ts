/*
 * Assembles SVG markup for gadgets by joining shape strings from the pen helpers, back to front.
 * Each function receives its palette and returns the finished string, keeping nothing between
 * calls. Bodies take the palette colours, displays are filled with the shared sky or night colour,
 * and white with an alpha pair adds glare or faint text. Coordinates are absolute, so a part that
 * moves must take its screen, buttons and highlights along by hand.
 */
import {
  box,
  disc,
  ring,
  form,
  line,
  discs,
  boxes,
  glass,
  night,
  sky,
  steel,
  paper,
  green,
  red,
  yellow,
  type Shapes,
} from './pen'

/** Phones, screens and what belongs to them. */
export const electronics: Shapes = {
  // Two handsets overlap. The rear one spans x 44 to 108 and is painted first with its lenses; the
  // front one starts at 88 and covers the last 20 units. The rear lens group ends at 82 + 6 = 88,
  // so it stays just clear.
  phone: ({ main, dark, light }) =>
    box(44, 28, 64, 146, 12, dark) +
    discs(9, night, [62, 48], [62, 72]) +
    disc(82, 60, 6, light) +
    box(88, 36, 68, 140, 12, main) +
    box(93, 42, 58, 128, 8, sky) +
    disc(122, 50, 3, night),
  // The pulse uses relative steps whose heights cancel out: -16 + 28 - 12 = 0. The trace therefore
  // leaves at y 104, where it entered, and ends at x 120, inside the night face that stops at 130.
  watch: ({ main, dark }) =>
    box(76, 22, 48, 156, 14, dark) +
    box(62, 62, 76, 78, 20, main) +
    box(70, 70, 60, 62, 14, night) +
    line('M80 104h10l6-16 9 28 7-12h8', 4, '#6fe3a1'),
  // The ends of the headband are 104 apart, twice the horizontal radius of 52, so the arc is
  // exactly half an ellipse and peaks at 118 - 58 = 60. The ear cups start at y 106 and cover its
  // ends.
  headphone: ({ main, dark }) =>
    line('M48 118a52 58 0 0 1 104 0', 12, dark) +
    boxes(32, 58, 14, main, [34, 106], [134, 106]) +
    boxes(12, 46, 6, dark, [58, 112], [130, 112]),
  charger: ({ main, dark, light }) =>
    box(60, 64, 64, 84, 14, main) +
    boxes(8, 22, 2, steel, [76, 44], [100, 44]) +
    box(80, 130, 24, 8, 3, dark) +
    line('M92 148v14q0 14 20 14h30q20 0 20-20v-8', 6, light),
  // The pale ridge starts at the screen's lower left corner, 19, 143, and its steps add up to 162
  // across and 0 down. It thus ends at 181, 143, the lower right corner; changing one step means
  // correcting another.
  tv: ({ dark }) =>
    box(14, 44, 172, 106, 5, dark) +
    box(19, 49, 162, 94, 2, sky) +
    form('M19 143l44-44 26 24 34-38 58 58z', '#ffffff55') +
    box(92, 150, 16, 16, 0, dark) +
    box(62, 166, 76, 8, 4, dark),
  soundbar: ({ main, dark, light }) =>
    box(12, 120, 132, 28, 8, main) +
    box(18, 126, 120, 16, 5, dark) +
    disc(130, 134, 3, light) +
    box(150, 84, 38, 92, 6, main) +
    ring(169, 142, 12, 4, dark) +
    disc(169, 142, 5, dark),
  projector: ({ main, dark }) =>
    box(34, 88, 132, 66, 14, main) +
    disc(72, 120, 24, dark) +
    disc(72, 120, 15, glass) +
    disc(67, 114, 5, '#fff') +
    line('M116 108h34M116 120h34M116 132h34', 4, dark) +
    boxes(16, 10, 3, dark, [50, 154], [134, 154]),
  laptop: ({ main, dark }) =>
    box(36, 50, 128, 90, 7, dark) +
    box(42, 56, 116, 76, 3, sky) +
    form('M22 142h156l10 18q2 8-8 8H20q-10 0-8-8z', main) +
    box(82, 144, 36, 6, 3, dark),
  // The screen is inset by 6 units at the top and sides but ends at y 130 while the frame ends at
  // 142, which leaves a deeper lower edge of 12.
  monitor: ({ dark }) =>
    box(20, 40, 160, 102, 6, dark) +
    box(26, 46, 148, 84, 2, sky) +
    form('M92 142h16l4 24H88z', dark) +
    box(62, 164, 76, 9, 4, dark),
  // Paper passes through by paint order. The upper sheet comes before the body, which hides its
  // lower edge; the lower sheet comes after the body but before the dark slot at y 116 to 128, so
  // it seems to slide out of that slot.
  printer: ({ main, dark }) =>
    form('M62 42h76v42H62z', paper) +
    line('M74 56h50M74 68h36', 3, '#b8c3cf') +
    box(30, 82, 140, 62, 12, main) +
    box(48, 124, 104, 46, 4, paper) +
    box(40, 116, 120, 12, 5, dark) +
    disc(150, 98, 5, green) +
    line('M62 140h66M62 152h44', 4, glass),
  mouse: ({ main, dark, light }) =>
    form('M100 40c36 0 46 28 46 66s-14 70-46 70-46-32-46-70 10-66 46-66z', main) +
    line('M100 42v52M56 98q44 16 88 0', 3, dark) +
    box(94, 58, 12, 26, 6, light),
  carstereo: ({ main, dark }) =>
    box(18, 54, 164, 96, 8, main) +
    box(46, 62, 126, 80, 4, sky) +
    disc(32, 78, 8, dark) +
    discs(5, steel, [32, 102], [32, 120]) +
    line('M62 84h60M62 100h84M62 116h40', 6, '#ffffffaa'),
  tablet: ({ main, dark }) =>
    box(166, 48, 8, 112, 4, paper) +
    box(166, 48, 8, 20, 4, dark) +
    box(34, 22, 124, 154, 13, main) +
    box(43, 32, 106, 134, 5, sky) +
    disc(96, 27, 2, night) +
    boxes(16, 16, 5, '#ffffffcc', [60, 142], [84, 142], [108, 142]) +
    line('M58 54h40M58 66h24', 5, '#ffffffaa'),
  speaker: ({ main, dark, light }) =>
    line('M136 62q26 16 4 44', 6, dark) +
    box(56, 26, 88, 150, 32, main) +
    disc(100, 126, 30, dark) +
    disc(100, 126, 20, night) +
    disc(100, 126, 8, light) +
    disc(100, 66, 17, dark) +
    disc(100, 66, 7, light),
  phonecase: ({ main, dark, light }) =>
    box(54, 18, 92, 158, 20, main) +
    box(64, 28, 42, 46, 13, dark) +
    discs(8, night, [77, 42], [77, 61]) +
    disc(95, 51, 6, steel) +
    disc(116, 118, 18, light) +
    disc(88, 138, 11, light) +
    disc(84, 104, 7, light) +
    box(144, 62, 5, 26, 2, dark),
  // The four buttons sit 14 units from a shared centre at 142, 93. Neighbours are then about 19.8
  // apart, more than their diameter of 14, so they don't touch. The two dark bars cross at 59,
  // 93.5 to form the direction pad.
  gamepad: ({ main, dark, light }) =>
    form('M54 62h92q34 0 42 66 4 42-18 42-16 0-30-32H60q-14 32-30 32-22 0-18-42 8-66 42-66z', main) +
    box(42, 88, 34, 11, 4, dark) +
    box(53, 77, 12, 33, 4, dark) +
    disc(142, 79, 7, yellow) +
    disc(156, 93, 7, red) +
    disc(128, 93, 7, green) +
    disc(142, 107, 7, light) +
    discs(13, night, [80, 122], [120, 122]) +
    box(92, 80, 16, 6, 3, dark),
  tvbox: ({ main, dark, light }) =>
    box(14, 122, 116, 46, 12, main) +
    box(14, 122, 116, 18, 9, dark) +
    disc(112, 154, 4, green) +
    line('M30 154h34', 4, light) +
    box(146, 46, 36, 130, 14, main) +
    disc(164, 72, 11, dark) +
    disc(164, 72, 5, light) +
    discs(4, dark, [156, 98], [172, 98], [156, 114], [172, 114], [156, 130], [172, 130]) +
    box(154, 146, 20, 8, 4, red),
  // The lens is a stack of discs on one centre, painted from radius 46 down to 12; in the reverse
  // order the largest would hide the rest. The dark band runs 32 units above and below that
  // centre, so the lens overlaps it by 14 each way.
  camera: ({ main, dark, light }) =>
    form('M70 62l10-20h40l10 20z', dark) +
    box(34, 50, 24, 14, 4, dark) +
    box(20, 60, 160, 112, 16, main) +
    box(20, 84, 160, 64, 0, dark) +
    disc(100, 116, 46, steel) +
    disc(100, 116, 38, night) +
    disc(100, 116, 25, '#3b5f95') +
    disc(100, 116, 12, night) +
    disc(88, 102, 7, '#ffffff99') +
    box(146, 68, 22, 10, 4, light),
  // The antennas run down to y 126 and are painted first, so the case, which starts at 122, covers
  // their lower ends and they seem to rise from behind it.
  router: ({ main, dark }) =>
    line('M42 126V46M100 126V56M158 126V46', 8, dark) +
    box(18, 122, 164, 46, 14, main) +
    discs(4, green, [42, 146], [60, 146], [78, 146]) +
    line('M116 140h44M116 152h44', 4, dark) +
    boxes(20, 8, 3, dark, [34, 168], [146, 168]),
  // The cable starts at y 62, inside the case that begins at 58, and ends at 148, 86, the middle
  // of the small stick's width and 4 units below its top. Both are painted later and hide the
  // cable's ends.
  drive: ({ main, dark, light }) =>
    line('M78 62V46q0-20 22-20h26q22 0 22 20v40', 7, dark) +
    box(30, 58, 96, 118, 14, main) +
    box(44, 74, 68, 50, 6, dark) +
    line('M56 90h44M56 104h26', 5, light) +
    disc(104, 156, 4, green) +
    box(134, 82, 28, 34, 6, dark) +
    box(139, 116, 18, 20, 2, steel),
}
