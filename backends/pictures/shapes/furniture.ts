/*
 * Produces SVG markup for household furniture by joining pen strings in paint order. Legs and
 * frames mostly come before the cushions, shades and doors that cover them. Wood, bedding and
 * lamplight use fixed colours, and the palette tints the rest. Functions hold no state; the shelf
 * alone computes positions, mapping a colour list to a row of books.
 */
import {
  box,
  disc,
  oval,
  form,
  line,
  discs,
  boxes,
  glass,
  night,
  steel,
  gold,
  paper,
  green,
  wood,
  red,
  yellow,
  type Shapes,
} from './pen'

/** Furniture and light. */
export const furniture: Shapes = {
  sofa: ({ main, dark, light }) =>
    box(30, 66, 140, 66, 16, main) +
    boxes(34, 70, 14, dark, [12, 92], [154, 92]) +
    boxes(58, 34, 9, light, [42, 112], [100, 112]) +
    box(42, 142, 116, 22, 4, main) +
    boxes(10, 14, 3, wood, [30, 162], [160, 162]),
  wardrobe: ({ main, dark, light }) =>
    box(34, 16, 132, 154, 4, main) +
    box(41, 24, 36, 110, 2, light) +
    box(82, 24, 36, 110, 2, '#d9e8f3') +
    box(123, 24, 36, 110, 2, light) +
    boxes(56, 24, 2, light, [41, 140], [103, 140]) +
    line('M72 80v14M128 80v14M64 152h10M126 152h10', 4, dark),
  table: ({ main, dark, light }) =>
    box(18, 94, 164, 12, 4, main) +
    line('M38 106l-7 68M162 106l7 68', 8, dark) +
    boxes(30, 36, 5, light, [52, 58], [118, 58]) +
    boxes(34, 8, 3, light, [50, 122], [116, 122]) +
    line('M55 130v42M79 130v42M121 130v42M145 130v42', 4, dark),
  chair: ({ main, dark }) =>
    box(64, 18, 72, 82, 16, main) +
    box(54, 104, 92, 22, 10, main) +
    line('M52 96v-16M148 96v-16M46 78h16M138 78h16', 6, dark) +
    box(95, 126, 10, 28, 0, steel) +
    line('M100 154l-38 14M100 154l38 14M100 154v14', 7, dark) +
    discs(6, night, [60, 171], [100, 171], [140, 171]),
  // The mattress outline is drawn twice, once as a fill and once as a thin border, so both paths
  // must stay identical. The palette reaches only the lower frame; the bedding keeps its pale
  // tones.
  bed: ({ dark }) =>
    form('M16 108l30-38h108l30 38z', '#f6f8fb') +
    line('M16 108l30-38h108l30 38z', 2, '#c3ccd6') +
    box(16, 108, 168, 46, 8, paper) +
    line('M24 122h152M24 138h152', 3, '#c9d2dc') +
    boxes(40, 20, 8, '#dfe7ef', [54, 76], [106, 76]) +
    box(22, 154, 156, 10, 3, dark),
  // The pole's top at y 92 lies behind the shade, which ends at 96. The pale oval closes the
  // shade's open bottom, and the pull cord hangs from there to the gold bead at y 129.
  lamp: ({ main, dark }) =>
    line('M100 92v76', 8, dark) +
    oval(100, 170, 38, 7, dark) +
    form('M68 22h64l26 74q-58 14-116 0z', main) +
    oval(100, 96, 57, 8, '#ffe7a3') +
    line('M126 102v24', 2, dark) +
    disc(126, 129, 4, gold),
  // Each list of colours becomes book spines, with the index setting x: 50, 61, 72, 83 in the
  // first row, 9 wide with gaps of 2. join('') is needed because adding an array to a string would
  // put commas between the shapes. Spines must end on their shelf: 36 + 30 = 66 matches 26 + 40.
  shelf: ({ main, dark, light }) =>
    box(34, 16, 132, 160, 5, main) +
    boxes(114, 40, 2, dark, [43, 26], [43, 76], [43, 126]) +
    [red, light, yellow, light].map((fill, at) => box(50 + at * 11, 36, 9, 30, 1, fill)).join('') +
    form('M122 50h22l-3 16h-16z', paper) +
    line('M133 50q-12-4-10-16M133 50q0-12 2-20M133 50q12-4 12-14', 4, green) +
    disc(66, 102, 14, light) +
    box(104, 88, 40, 28, 2, paper) +
    form('M108 112l12-14 8 8 6-6 8 12z', glass) +
    [light, yellow, red].map((fill, at) => box(100 + at * 14, 134, 11, 32, 1, fill)).join('') +
    box(50, 146, 36, 20, 3, light),
  // The seat cushion is painted after the arms and overlaps each by 6 units, from 58 to 64 on the
  // left, so no gap opens between them.
  armchair: ({ main, dark, light }) =>
    line('M58 154l-8 20M142 154l8 20', 8, wood) +
    box(48, 30, 104, 108, 32, main) +
    boxes(38, 70, 18, dark, [26, 88], [136, 88]) +
    box(58, 112, 84, 32, 13, light) +
    box(56, 138, 88, 20, 6, main) +
    discs(3, dark, [82, 72], [118, 72]),
}
