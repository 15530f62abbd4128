/*
 * Composes SVG markup for nursery, pet and pantry goods from pen helpers, adding pieces from back
 * to front. The palette colours the product or its packaging, while contents such as skin,
 * chocolate or fur keep fixed colours so they stay recognisable in any palette. Each function is
 * independent and returns one string.
 */
import {
  box,
  disc,
  discs,
  oval,
  form,
  line,
  boxes,
  wheels,
  face,
  night,
  steel,
  gold,
  skin,
  red,
  type Shapes,
} from './pen'

/** For babies, pets and the pantry. */
export const family: Shapes = {
  diapers: ({ main, dark, light }) =>
    box(34, 42, 132, 134, 12, main) +
    box(34, 42, 132, 22, 10, dark) +
    disc(100, 116, 38, '#fff') +
    disc(100, 112, 21, '#f6cfae') +
    face(100, 110, 8) +
    box(84, 48, 32, 9, 4, light),
  // The hood is a quarter circle of radius 56 around 100, 98, and its flat side lies on the
  // basket's top edge at y 98. The wheels reach 160 + 16 = 176. The light seam comes last so it
  // stays visible on the hood.
  stroller: ({ main, dark, light }) =>
    form('M44 98a56 56 0 0 1 56-56v56z', dark) +
    form('M44 98h102q-6 42-48 42T44 98z', main) +
    line('M146 98l20-44h14M70 138l-12 18M122 136l14 20', 7, steel) +
    wheels(16, 6, [56, 160], [138, 160]) +
    line('M100 42v56', 3, light),
  pouch: ({ main, dark, light }) =>
    form('M54 30h92l6 138q0 8-8 8H56q-8 0-8-8z', main) +
    box(54, 26, 92, 16, 3, dark) +
    disc(100, 104, 31, light) +
    oval(100, 104, 13, 20, dark, 24) +
    line('M94 88q12 16 12 32', 3, light) +
    box(74, 146, 52, 8, 3, light),
  // The torn foil edge takes twelve steps of 9 units, 108 in all, which is exactly the wrapper's
  // width from 46 to 154. The wrapper is painted over the bar and hides its end below y 92.
  chocolate: ({ main, dark, light }) =>
    box(50, 26, 100, 76, 4, '#6b3f22') +
    boxes(26, 26, 3, '#84512f', [56, 34], [88, 34], [120, 34], [56, 66], [88, 66], [120, 66]) +
    box(46, 92, 108, 84, 4, main) +
    form('M46 92l9-8 9 8 9-8 9 8 9-8 9 8 9-8 9 8 9-8 9 8 9-8 9 8v8H46z', steel) +
    box(60, 116, 80, 34, 4, light) +
    line('M74 133h52', 6, dark),
  bottle: ({ main, dark, light }) =>
    box(74, 20, 34, 24, 5, dark) +
    form('M66 44h52q36 8 36 50v70q0 12-12 12H58q-12 0-12-12V88q0-36 20-44z', main) +
    form('M118 66q20 8 20 34v16q-20-2-20-20z', '#fff') +
    box(56, 116, 74, 44, 6, light) +
    line('M68 130h50M68 144h32', 5, dark),
  // The milk repeats the bottle's lower corners, so the two outlines agree from y 112 down to 176.
  // Only the milk's flat top at y 108 sets the level; changing the bottle's base means changing
  // both paths.
  babybottle: ({ main, light }) =>
    form('M88 44q0-26 12-26t12 26q14 2 14 14H74q0-12 14-14z', skin) +
    box(62, 56, 76, 22, 7, main) +
    form('M66 78h68q10 16 10 34v48q0 16-16 16H72q-16 0-16-16v-48q0-18 10-34z', '#c9dff0') +
    form('M56 108h88v52q0 16-16 16H72q-16 0-16-16z', '#f6efe1') +
    line('M120 104h16M126 118h10M120 132h16M126 146h10', 3, main) +
    disc(88, 136, 15, light),
  // The shoulder straps run down to y 126, where the lower strap begins. The red buckle is painted
  // last, over y 118 to 136, and covers the point where all three meet.
  carseat: ({ main, dark, light }) =>
    box(44, 18, 112, 136, 34, dark) +
    box(58, 30, 84, 112, 24, main) +
    box(68, 36, 64, 34, 14, light) +
    box(30, 126, 140, 50, 18, dark) +
    box(52, 122, 96, 36, 14, main) +
    line('M82 74l14 52M118 74l-14 52M100 126v22', 8, night) +
    box(91, 118, 18, 18, 4, red),
  wine: ({ main, dark }) =>
    form('M86 22h28v46q24 14 24 42v58q0 8-8 8H70q-8 0-8-8v-58q0-28 24-42z', main) +
    box(84, 18, 32, 32, 4, dark) +
    box(62, 108, 76, 44, 0, '#fbf3e2') +
    disc(100, 122, 7, gold) +
    line('M80 138h40', 3, night) +
    line('M74 92q2-12 14-20', 4, '#ffffff55'),
  slime: ({ main, dark, light }) =>
    form('M56 74q-16-2-14-20 4-30 40-26 10-18 34-10 18 6 16 20 26 2 22 24-2 10-10 12z', main) +
    form('M52 72h96l-8 96q0 8-8 8H68q-8 0-8-8z', light) +
    form('M54 92q20 12 46 0t46 0l-6 76q0 8-8 8H68q-8 0-8-8z', main) +
    form('M64 72h22v34q0 10-11 10t-11-10z', main) +
    box(46, 66, 108, 12, 5, dark) +
    discs(4, '#ffffffaa', [84, 48], [114, 40], [90, 134], [118, 150], [122, 118]),
  // The paw mirrors around x 100: outer toes 22 units to each side, inner toes 9. The extra last
  // argument, -20 and 20, tilts the outer toes in opposite directions, so a change on one side
  // needs its opposite on the other.
  petfood: ({ main, dark, light }) =>
    form('M48 34h104l8 134q0 8-8 8H48q-8 0-8-8z', main) +
    box(46, 22, 108, 18, 3, dark) +
    disc(100, 106, 40, light) +
    oval(100, 118, 17, 14, dark) +
    oval(78, 104, 7, 9, dark, -20) +
    oval(91, 90, 7, 10, dark) +
    oval(109, 90, 7, 10, dark) +
    oval(122, 104, 7, 9, dark, 20) +
    box(66, 156, 68, 8, 4, light),
  // Three ovals build the bed from the outside in, and the sleeping animal is painted over them.
  // Its fur uses fixed browns, so the palette recolours the bed alone.
  petbed: ({ main, dark, light }) =>
    oval(100, 142, 84, 34, dark) +
    oval(100, 128, 84, 38, main) +
    oval(100, 122, 58, 22, light) +
    oval(110, 106, 40, 20, '#c98b4a') +
    disc(70, 98, 19, '#c98b4a') +
    form('M54 90l-2-20 16 10zM74 80l14-12 2 20z', '#a36c33') +
    line('M60 100q4 4 8 0M74 100q4 4 8 0', 2.5, night) +
    line('M146 110q16 6 4 18-22 8-40 2', 8, '#a36c33'),
}
