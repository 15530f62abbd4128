/*
 * Draws toys, sports goods and reading matter as SVG strings, painted from back to front. The inks
 * carry the product's own colour, while tyres, skin, paper and other fixed materials take the
 * pen's constants. Steel is a reference and not a colour: it shows only inside an SVG document
 * that defines an element with the id steel.
 */
import {
  box,
  disc,
  oval,
  ring,
  form,
  line,
  discs,
  wheels,
  face,
  glass,
  night,
  steel,
  paper,
  skin,
  red,
  yellow,
  type Shapes,
} from './pen'

/** Toys, sport and reading. */
export const leisure: Shapes = {
  // The hair comes first so that the head covers its middle. The face puts eyes at x = 90 and 110,
  // and a smile from (92, 74) to (108, 74).
  doll: ({ main, dark, light }) =>
    form('M64 42q36-34 72 0l8 56H56z', '#7a4a2b') +
    disc(100, 62, 28, skin) +
    face(100, 62, 10) +
    form('M84 92h32l30 76H54z', main) +
    line('M82 98l-26 30M118 98l26 30', 9, skin) +
    line('M62 148h76', 6, light) +
    line('M90 168v8M110 168v8', 9, dark),
  toycar: ({ main, dark, light }) =>
    form('M62 84l16-28h48l22 28z', dark) +
    form('M74 82l10-18h18v18zM108 82V64h14l14 18z', glass) +
    box(24, 84, 152, 44, 14, main) +
    box(28, 100, 16, 9, 4, light) +
    wheels(28, 12, [60, 134], [142, 134]) +
    line('M150 84V40', 3, dark) +
    disc(150, 38, 5, main),
  // Rows mix numbers with a colour, so Number and String only settle the types. The first block,
  // at (26, 118), gets studs at x = 34 and 60, from y = 109. The lower row comes first because the
  // upper blocks, which end at 116, must cover the studs beneath them.
  blocks: ({ main, dark, light }) =>
    [
      [26, 118, main],
      [86, 118, yellow],
      [56, 66, red],
      [116, 66, dark],
    ]
      .map(
        ([x, y, fill]) =>
          box(Number(x) + 8, Number(y) - 9, 16, 12, 3, String(fill)) +
          box(Number(x) + 34, Number(y) - 9, 16, 12, 3, String(fill)) +
          box(Number(x), Number(y), 58, 50, 4, String(fill)),
      )
      .join('') + box(146, 118, 30, 50, 4, light),
  teddy: ({ main, dark, light }) =>
    discs(17, main, [64, 42], [136, 42]) +
    discs(8, light, [64, 42], [136, 42]) +
    oval(100, 136, 46, 42, main) +
    disc(100, 68, 42, main) +
    oval(100, 82, 19, 15, light) +
    discs(5, night, [84, 60], [116, 60]) +
    disc(100, 76, 6, night) +
    oval(100, 140, 26, 26, light) +
    discs(15, dark, [58, 164], [142, 164]),
  // The frame's path ends on both wheel centres, (46, 130) and (132 + 22, 72 + 58) = (154, 130).
  // Moving a wheel means changing the path too. The last disc hides the joint at (92, 130).
  bike: ({ main, dark }) =>
    ring(46, 130, 36, 7, night) +
    ring(154, 130, 36, 7, night) +
    ring(46, 130, 30, 1, steel) +
    ring(154, 130, 30, 1, steel) +
    line('M46 130l34-58h52l-40 58zM80 72l12 58M132 72l22 58M132 72l-6-22h20', 7, main) +
    line('M70 62h24M86 130h14', 7, dark) +
    disc(92, 130, 9, dark),
  ball: ({ main, dark }) =>
    disc(100, 108, 66, main) +
    form('M100 80l26 19-10 31H84L74 99z', dark) +
    line('M100 80V44M126 99l38-10M116 130l22 32M84 130l-22 32M74 99L36 89', 5, dark) +
    oval(78, 68, 16, 8, '#ffffff66', -30),
  book: ({ main, dark, light }) =>
    form('M52 28h92q8 0 8 8v132H60q-8 0-8-8z', dark) +
    form('M58 150h94v20H60q-8 0-8-10 0-10 6-10z', '#fff') +
    line('M60 158h90M60 164h90', 1.5, '#c9d2dc') +
    box(52, 24, 96, 130, 5, main) +
    box(52, 24, 10, 130, 3, dark) +
    box(76, 46, 58, 8, 3, light) +
    box(84, 60, 42, 5, 2, light) +
    disc(105, 104, 22, light) +
    form('M86 112q10-18 19-6t19-10q2 26-19 30-15-2-19-14z', dark),
  // Each ring runs from x = 38, outside the cover's edge at 46, to 56 on the dark spine, so it
  // seems to clasp the cover.
  planner: ({ main, dark, light }) =>
    box(50, 20, 108, 156, 8, paper) +
    box(46, 18, 108, 154, 8, main) +
    box(46, 18, 20, 154, 8, dark) +
    [34, 56, 78, 100, 122, 144].map((y) => line(`M38 ${y}h18`, 5, steel)).join('') +
    box(80, 44, 58, 36, 5, '#ffffffdd') +
    line('M90 58h38M90 68h24', 3, dark) +
    line('M84 136q14-16 28 0t28 0', 6, light),
  // Squares 18 wide lie 22 apart, so the last one ends at 36 + 110 + 18 = 164, as far from the
  // right edge as the first is from the left.
  boardgame: ({ main, dark, light }) =>
    disc(60, 50, 14, red) +
    form('M52 58h16l14 36H38z', red) +
    box(104, 48, 42, 42, 9, paper) +
    discs(4, night, [115, 59], [135, 59], [125, 69], [115, 79], [135, 79]) +
    box(18, 90, 164, 86, 7, main) +
    box(18, 90, 164, 22, 7, dark) +
    [0, 1, 2, 3, 4, 5].map((at) => box(36 + at * 22, 126, 18, 18, 4, at % 2 ? yellow : light)).join('') +
    line('M60 160h80', 6, light),
  // Each knob has the colour of the piece it grows from and lies partly on the next one, so the
  // knobs must follow all the pieces. Main reaches into light, light into dark, dark into yellow
  // and yellow into main.
  puzzle: ({ main, dark, light }) =>
    box(32, 42, 67, 67, 5, main) +
    box(101, 42, 67, 67, 5, light) +
    box(32, 111, 67, 65, 5, yellow) +
    box(101, 111, 67, 65, 5, dark) +
    disc(106, 76, 13, main) +
    disc(134, 116, 13, light) +
    disc(94, 143, 13, dark) +
    disc(66, 104, 13, yellow),
  scooter: ({ main, dark }) =>
    line('M118 30h38', 11, night) +
    line('M138 32l14 104', 9, main) +
    line('M40 140h86q14 0 22-12', 13, dark) +
    line('M60 134h62', 4, main) +
    wheels(20, 8, [38, 156], [156, 156]),
  dumbbell: ({ main, dark }) =>
    box(56, 122, 88, 16, 6, steel) +
    box(16, 100, 20, 60, 8, dark) +
    box(34, 84, 24, 92, 9, main) +
    box(164, 100, 20, 60, 8, dark) +
    box(142, 84, 24, 92, 9, main) +
    line('M78 122v16M92 122v16M106 122v16M120 122v16', 3, dark),
  tent: ({ main, dark, light }) =>
    form('M100 36l90 138H10z', main) +
    form('M100 36l44 138H56z', light) +
    form('M100 72l28 102H72z', '#40352b') +
    form('M100 72l28 102h-12z', dark) +
    line('M100 36l-6-14M100 36l6-14', 5, dark) +
    line('M20 172l-10 4M180 172l10 4', 4, dark),
  // The handle's ends at x = 134 lie under the body, which reaches 142 and is therefore drawn
  // later.
  flask: ({ main, dark, light }) =>
    line('M134 84q32 2 30 30-2 26-30 28', 9, dark) +
    box(74, 18, 56, 32, 9, dark) +
    box(68, 48, 68, 12, 4, steel) +
    box(62, 58, 80, 118, 16, main) +
    box(62, 148, 80, 7, 0, light) +
    line('M78 78v52', 6, '#ffffff55'),
}
