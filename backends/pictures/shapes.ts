/** The colours that a shape is drawn in: its own, a darker and a lighter one. */
export type Ink = { main: string; dark: string; light: string }
/**
 * Returns bare elements without an svg around them; drawPicture adds that and the gradients. The
 * pieces are joined in painting order, so a later one covers an earlier one, and moving a line can
 * hide a part. The ink holds references such as url(#main) rather than plain colours, so it fits
 * wherever SVG takes a paint, but no colour can be calculated from it here.
 */
type Shape = (ink: Ink) => string

/**
 * x and y are the upper left corner, unlike those of a disc or a ring, which are the centre. A
 * radius of 0 gives square corners.
 */
const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`
/**
 * The stroke lies half inside and half outside the radius: a radius of 36 with a width of 7 covers
 * 32.5 to 39.5.
 */
const ring = (x: number, y: number, radius: number, width: number, stroke: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`
/**
 * A path that isn't closed is filled as if a straight line joined its ends.
 */
const form = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`
/**
 * Round ends reach half the width beyond the path's own ends. Without the empty fill, a curve
 * would be filled with black.
 */
const line = (path: string, width: number, stroke: string) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`
/**
 * This colour and the next are fixed, so parts drawn in them look the same for every colour of a
 * product.
 */
const glass = '#9fc4e8'
const night = '#1d2430'
/**
 * Points to a gradient that drawPicture defines under this id, so the two names must change
 * together.
 */
const sky = 'url(#sky)'
const steel = '#c6ccd3'

/** One drawing for each kind of product, 200 by 200, standing on the line y = 176. */
export const shapes: Record<string, Shape> = {
  // The back of a second phone comes first and the front one covers it from x = 88, which leaves
  // 44 units for the lenses. The light disc, at 82 with a radius of 6, just touches that edge.
  phone: ({ main, dark, light }) =>
    box(44, 28, 64, 146, 12, dark) +
    disc(62, 48, 9, night) +
    disc(62, 72, 9, night) +
    disc(82, 60, 6, light) +
    box(88, 36, 68, 140, 12, main) +
    box(93, 42, 58, 128, 8, sky) +
    disc(122, 50, 3, night),
  // The strap is one piece from top to bottom; the case hides its middle.
  watch: ({ main, dark }) =>
    box(76, 22, 48, 156, 14, dark) +
    box(62, 62, 76, 78, 20, main) +
    box(70, 70, 60, 62, 14, night) +
    line('M80 104h10l6-16 9 28 7-12h8', 4, '#6fe3a1'),
  // The band ends at y = 118, behind the cups that begin at 106, so its round ends don't show.
  headphone: ({ main, dark }) =>
    line('M48 118a52 58 0 0 1 104 0', 12, dark) +
    box(34, 106, 32, 58, 14, main) +
    box(134, 106, 32, 58, 14, main) +
    box(58, 112, 12, 46, 6, dark) +
    box(130, 112, 12, 46, 6, dark),
  // The prongs reach 2 units into the body, from 64 to 66, so no gap can show between them.
  charger: ({ main, dark, light }) =>
    box(60, 64, 64, 84, 14, main) +
    box(76, 44, 8, 22, 2, steel) +
    box(100, 44, 8, 22, 2, steel) +
    box(80, 130, 24, 8, 3, dark) +
    line('M92 148v14q0 14 20 14h30q20 0 20-20v-8', 6, light),
  // The last two digits of #ffffff55 are its opacity, about a third, so the sky shows through the
  // hills. Their path ends at 181, 143, the screen's lower right corner.
  tv: ({ dark }) =>
    box(14, 44, 172, 106, 5, dark) +
    box(19, 49, 162, 94, 2, sky) +
    form('M19 143l44-44 26 24 34-38 58 58z', '#ffffff55') +
    box(92, 150, 16, 16, 0, dark) +
    box(62, 166, 76, 8, 4, dark),
  // The ring covers the radii 10 to 14 and the disc ends at 5, which leaves a band of the box's
  // own colour between them.
  soundbar: ({ main, dark, light }) =>
    box(12, 120, 132, 28, 8, main) +
    box(18, 126, 120, 16, 5, dark) +
    disc(130, 134, 3, light) +
    box(150, 84, 38, 92, 6, main) +
    ring(169, 142, 12, 4, dark) +
    disc(169, 142, 5, dark),
  // The lens is built from the largest disc to the smallest, and the white one is off its centre
  // to look like a reflection.
  projector: ({ main, dark }) =>
    box(34, 88, 132, 66, 14, main) +
    disc(72, 120, 24, dark) +
    disc(72, 120, 15, glass) +
    disc(67, 114, 5, '#fff') +
    line('M116 108h34M116 120h34M116 132h34', 4, dark) +
    box(50, 154, 16, 10, 3, dark) +
    box(134, 154, 16, 10, 3, dark),
  laptop: ({ main, dark }) =>
    box(36, 50, 128, 90, 7, dark) +
    box(42, 56, 116, 76, 3, sky) +
    form('M22 142h156l10 18q2 8-8 8H20q-10 0-8-8z', main) +
    box(82, 144, 36, 6, 3, dark),
  // The neck runs to y = 166, 2 units into the foot, so that they join without a gap.
  monitor: ({ dark }) =>
    box(20, 40, 160, 102, 6, dark) +
    box(26, 46, 148, 84, 2, sky) +
    form('M92 142h16l4 24H88z', dark) +
    box(62, 164, 76, 9, 4, dark),
  // The dark slot is drawn after the lower sheet and hides its upper edge, so the paper seems to
  // come out of it. The body likewise covers the end of the upper sheet.
  printer: ({ main, dark }) =>
    form('M62 42h76v42H62z', '#fff') +
    line('M74 56h50M74 68h36', 3, '#b8c3cf') +
    box(30, 82, 140, 62, 12, main) +
    box(48, 124, 104, 46, 4, '#fff') +
    box(40, 116, 120, 12, 5, dark) +
    disc(150, 98, 5, '#5ad08a') +
    line('M62 140h66M62 152h44', 4, glass),
  // The wheel must follow the line between the buttons, as it covers a part of it.
  mouse: ({ main, dark, light }) =>
    form('M100 40c36 0 46 28 46 66s-14 70-46 70-46-32-46-70 10-66 46-66z', main) +
    line('M100 42v52M56 98q44 16 88 0', 3, dark) +
    box(94, 58, 12, 26, 6, light),
  // The strip at y = 72 divides the two doors, and each handle stays on its own side: one ends at
  // 64, the other starts at 84.
  fridge: ({ main, dark }) =>
    box(54, 14, 92, 162, 8, main) +
    box(54, 72, 92, 3, 0, dark) +
    box(64, 40, 5, 24, 2, dark) +
    box(64, 84, 5, 40, 2, dark) +
    box(108, 30, 26, 20, 3, night) +
    line('M114 40h14', 2, '#7fd0ff'),
  // The knobs stand 21 apart around the middle, 100. Joining them with an empty text matters: a
  // list added to a text would bring commas into the drawing.
  stove: ({ main, dark }) =>
    box(38, 66, 124, 110, 6, main) +
    box(38, 58, 124, 10, 3, night) +
    line('M52 54h28M120 54h28', 6, night) +
    [58, 79, 100, 121, 142].map((x) => disc(x, 82, 6, dark)).join('') +
    box(52, 98, 96, 62, 5, night) +
    box(60, 106, 80, 46, 3, '#f2a65a55') +
    box(52, 92, 96, 4, 2, steel),
  // The t command mirrors the curve before it, so the water rises from 69 to 100 and dips from 100
  // to 131. The arc then closes it below, inside the drum.
  washer: ({ main, dark }) =>
    box(42, 38, 116, 138, 8, main) +
    box(42, 38, 116, 24, 8, dark) +
    disc(60, 50, 6, steel) +
    box(100, 44, 44, 12, 3, night) +
    disc(100, 118, 42, steel) +
    disc(100, 118, 33, night) +
    form('M69 122q16-12 31 0t31 0a33 33 0 0 1-62 0z', glass),
  // Each height gives a row of two buttons, at 149 and 165, evenly placed around the middle of the
  // panel, 157.
  microwave: ({ main, dark }) =>
    box(18, 62, 164, 102, 8, main) +
    box(30, 74, 102, 78, 5, night) +
    box(38, 82, 86, 62, 3, '#ffffff22') +
    box(142, 74, 30, 16, 3, night) +
    [100, 116, 132].map((y) => disc(149, y, 5, dark) + disc(165, y, 5, dark)).join(''),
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
    form('M92 112h40l-5 40q-1 8-8 8h-14q-7 0-8-8z', '#fff') +
    ring(134, 130, 9, 4, '#fff') +
    disc(63, 50, 6, steel),
  // The drink is painted over the jug and follows its sloping sides: at y = 76 the jug reaches
  // from about 70 to 132, and the drink from 70 to 131.
  blender: ({ main, dark }) =>
    form('M66 36h70l-9 82H75z', '#bcd8ee') +
    form('M70 76h61l-4 42H75z', '#f28ca0') +
    box(62, 24, 78, 14, 6, dark) +
    line('M136 50q26 0 22 26-3 18-24 22', 7, dark) +
    form('M72 118h58l14 50q0 8-8 8H66q-8 0-8-8z', main) +
    disc(101, 148, 12, steel),
  // One blade is turned three times by 120 degrees. The numbers after the angle are the fan's
  // centre; without them the blades would turn around the corner of the picture. The rings come
  // later, so that they lie over the blades.
  fan: ({ main, dark, light }) =>
    box(94, 120, 12, 44, 2, dark) +
    box(60, 162, 80, 14, 7, main) +
    disc(100, 78, 58, '#eef2f6') +
    [0, 120, 240]
      .map(
        (turn) =>
          `<path d="M100 78q-8-50 22-48 26 10-22 48z" fill="${main}" transform="rotate(${turn} 100 78)"/>`,
      )
      .join('') +
    ring(100, 78, 58, 5, dark) +
    ring(100, 78, 40, 1.5, dark) +
    disc(100, 78, 10, light),
  // A darker ellipse 12 units below the same one in the main colour gives the body its height; the
  // lid does this with 4 units.
  vacuum: ({ main, dark }) =>
    `<ellipse cx="100" cy="130" rx="76" ry="44" fill="${dark}"/><ellipse cx="100" cy="118" rx="76" ry="44" fill="${main}"/>` +
    `<ellipse cx="100" cy="106" rx="26" ry="14" fill="${dark}"/><ellipse cx="100" cy="102" rx="26" ry="14" fill="${steel}"/>` +
    disc(100, 140, 4, '#6fe3a1'),
  // The arms cover the ends of the back, and the two cushions meet at x = 100.
  sofa: ({ main, dark, light }) =>
    box(30, 66, 140, 66, 16, main) +
    box(12, 92, 34, 70, 14, dark) +
    box(154, 92, 34, 70, 14, dark) +
    box(42, 112, 58, 34, 9, light) +
    box(100, 112, 58, 34, 9, light) +
    box(42, 142, 116, 22, 4, main) +
    box(30, 162, 10, 14, 3, '#6b4a2e') +
    box(160, 162, 10, 14, 3, '#6b4a2e'),
  // Three doors of 36 with gaps of 5 fill 41 to 159, and the two drawers below keep to the same
  // edges. The middle door has a fixed colour, so it stays pale in any product colour.
  wardrobe: ({ main, dark, light }) =>
    box(34, 16, 132, 154, 4, main) +
    box(41, 24, 36, 110, 2, light) +
    box(82, 24, 36, 110, 2, '#d9e8f3') +
    box(123, 24, 36, 110, 2, light) +
    box(41, 140, 56, 24, 2, light) +
    box(103, 140, 56, 24, 2, light) +
    line('M72 80v14M128 80v14M64 152h10M126 152h10', 4, dark),
  // Each M in the path starts a new leg, so one element draws all four legs of the chairs.
  table: ({ main, dark, light }) =>
    box(18, 94, 164, 12, 4, main) +
    line('M38 106l-7 68M162 106l7 68', 8, dark) +
    box(52, 58, 30, 36, 5, light) +
    box(118, 58, 30, 36, 5, light) +
    box(50, 122, 34, 8, 3, light) +
    box(116, 122, 34, 8, 3, light) +
    line('M55 130v42M79 130v42M121 130v42M145 130v42', 4, dark),
  // The three feet start from the lower end of the column, 100, 154, and the wheels are drawn last
  // to cover their ends.
  chair: ({ main, dark }) =>
    box(64, 18, 72, 82, 16, main) +
    box(54, 104, 92, 22, 10, main) +
    line('M52 96v-16M148 96v-16M46 78h16M138 78h16', 6, dark) +
    box(95, 126, 10, 28, 0, steel) +
    line('M100 154l-38 14M100 154l38 14M100 154v14', 7, dark) +
    disc(60, 171, 6, night) +
    disc(100, 171, 6, night) +
    disc(140, 171, 6, night),
  // Only the frame at the bottom takes the product's colour; the bedding is the same for all beds.
  bed: ({ dark }) =>
    form('M16 108l30-38h108l30 38z', '#fff') +
    line('M16 108l30-38h108l30 38', 2, '#d5dbe2') +
    box(16, 108, 168, 46, 8, '#eef1f5') +
    line('M24 122h152M24 138h152', 3, '#c9d2dc') +
    box(54, 76, 40, 20, 8, '#dfe7ef') +
    box(106, 76, 40, 20, 8, '#dfe7ef') +
    box(22, 154, 156, 10, 3, dark),
  // The pages begin at y = 150 and the front cover, drawn after them, ends at 154, so only their
  // lower part is seen.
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
  // The liquid keeps 8 units from the glass at the sides and the bottom. The label's cc makes it
  // 80% opaque.
  perfume: ({ main, dark, light }) =>
    box(82, 26, 36, 34, 5, dark) +
    box(88, 60, 24, 12, 0, '#d9b45c') +
    box(52, 72, 96, 104, 14, light) +
    box(60, 98, 80, 70, 9, main) +
    box(76, 112, 48, 34, 3, '#ffffffcc') +
    line('M86 124h28M92 134h16', 3, dark),
  // The barrel ends in a half circle around 114, 90, the centre that both discs share.
  dryer: ({ main, dark, light }) =>
    form('M34 56h80a34 34 0 0 1 0 68H34z', main) +
    box(20, 62, 18, 56, 4, dark) +
    disc(114, 90, 20, light) +
    disc(114, 90, 9, dark) +
    form('M94 122h30l-8 50q-1 4-5 4h-10q-5 0-5-4z', dark) +
    box(103, 136, 10, 16, 4, light),
  cream: ({ main, dark, light }) =>
    box(46, 72, 108, 34, 8, dark) +
    form('M50 106h100v50q0 20-20 20H70q-20 0-20-20z', main) +
    box(68, 120, 64, 34, 4, '#ffffffdd') +
    line('M80 132h40M88 142h24', 3, dark) +
    box(54, 78, 92, 6, 3, light),
  // The hair goes behind the head and the arms go over the dress, so the order matters here.
  doll: ({ main, dark, light }) =>
    form('M64 42q36-34 72 0l8 56H56z', '#7a4a2b') +
    disc(100, 62, 28, '#f3c9a5') +
    disc(90, 62, 3, night) +
    disc(110, 62, 3, night) +
    line('M92 74q8 7 16 0', 3, '#c65b5b') +
    form('M84 92h32l30 76H54z', main) +
    line('M82 98l-26 30M118 98l26 30', 9, '#f3c9a5') +
    line('M62 148h76', 6, light) +
    line('M90 168v8M110 168v8', 9, dark),
  // The two windows are parts of one path, and the 6 units between them, from 102 to 108, form the
  // pillar.
  toycar: ({ main, dark, light }) =>
    form('M62 84l16-28h48l22 28z', dark) +
    form('M74 82l10-18h18v18zM108 82V64h14l14 18z', glass) +
    box(24, 84, 152, 44, 14, main) +
    box(28, 100, 16, 9, 4, light) +
    disc(60, 134, 28, night) +
    disc(142, 134, 28, night) +
    disc(60, 134, 12, steel) +
    disc(142, 134, 12, steel) +
    line('M150 84V40', 3, dark) +
    disc(150, 38, 5, main),
  // The list mixes numbers and texts, so each value is converted to the type that box expects. The
  // studs come before their block, which hides their lowest 3 units: the block at 26, 118 has
  // studs at 34 and 60, from y = 109. The lower row must be listed first, so that the upper one
  // covers the studs beneath it.
  blocks: ({ main, dark, light }) =>
    [
      [26, 118, main],
      [86, 118, '#f2bf3a'],
      [56, 66, '#d94f4f'],
      [116, 66, dark],
    ]
      .map(
        ([x, y, fill]) =>
          box(Number(x) + 8, Number(y) - 9, 16, 12, 3, String(fill)) +
          box(Number(x) + 34, Number(y) - 9, 16, 12, 3, String(fill)) +
          box(Number(x), Number(y), 58, 50, 4, String(fill)),
      )
      .join('') + box(146, 118, 30, 50, 4, light),
  // The ears come before the head, which covers their inner edges, and the body comes before it
  // for the same reason.
  teddy: ({ main, dark, light }) =>
    disc(64, 42, 17, main) +
    disc(136, 42, 17, main) +
    disc(64, 42, 8, light) +
    disc(136, 42, 8, light) +
    `<ellipse cx="100" cy="136" rx="46" ry="42" fill="${main}"/>` +
    disc(100, 68, 42, main) +
    `<ellipse cx="100" cy="82" rx="19" ry="15" fill="${light}"/>` +
    disc(84, 60, 5, night) +
    disc(116, 60, 5, night) +
    disc(100, 76, 6, night) +
    `<ellipse cx="100" cy="140" rx="26" ry="26" fill="${light}"/>` +
    disc(58, 164, 15, dark) +
    disc(142, 164, 15, dark),
  // The frame's ends, 46, 130 and 154, 130, are the centres of the wheels, and its tubes meet at
  // 92, 130 under the last disc. Moving a wheel means changing the frame too.
  bike: ({ main, dark }) =>
    ring(46, 130, 36, 7, night) +
    ring(154, 130, 36, 7, night) +
    ring(46, 130, 30, 1, steel) +
    ring(154, 130, 30, 1, steel) +
    line('M46 130l34-58h52l-40 58zM80 72l12 58M132 72l22 58M132 72l-6-22h20', 7, main) +
    line('M70 62h24M86 130h14', 7, dark) +
    disc(92, 130, 9, dark),
  shoe: ({ main, dark, light }) =>
    form('M26 84q22 16 40-8l18 8q28 40 76 44 22 4 22 26H22q-4-40 4-70z', main) +
    box(18, 150, 166, 18, 9, '#fff') +
    box(18, 160, 166, 10, 5, light) +
    line('M86 92l14-12M98 104l14-12M112 114l12-12', 5, '#fff') +
    form('M28 112q40 20 84 30H24z', dark),
  // The five seams start at the five corners of the patch, so both paths have to change together.
  ball: ({ main, dark }) =>
    disc(100, 108, 66, main) +
    form('M100 80l26 19-10 31H84L74 99z', dark) +
    line('M100 80V44M126 99l38-10M116 130l22 32M84 130l-22 32M74 99L36 89', 5, dark) +
    `<ellipse cx="78" cy="68" rx="16" ry="8" fill="#ffffff66" transform="rotate(-30 78 68)"/>`,
  backpack: ({ main, dark, light }) =>
    line('M80 38q0-18 20-18t20 18', 8, dark) +
    form('M52 86q0-54 48-54t48 54v74q0 16-16 16H68q-16 0-16-16z', main) +
    box(64, 112, 72, 52, 10, dark) +
    line('M64 90h72M76 128h48', 5, light) +
    box(40, 104, 16, 54, 8, dark) +
    box(144, 104, 16, 54, 8, dark),
  // The seams at 58 and 142 end at y = 90, where the sleeves meet the sides.
  shirt: ({ main, dark }) =>
    form('M70 34l-48 28 16 38 20-10v82h84V90l20 10 16-38-48-28q-30 26-60 0z', main) +
    line('M70 36q30 28 60 0', 6, dark) +
    line('M58 90v-16M142 90v-16', 3, dark),
  // The handle's ends go down to y = 84, behind the body that starts at 76.
  bag: ({ main, dark, light }) =>
    line('M66 84q0-52 34-52t34 52', 8, dark) +
    form('M40 76h120l12 92q0 8-8 8H36q-8 0-8-8z', main) +
    box(36, 100, 128, 6, 2, dark) +
    box(88, 94, 24, 20, 5, '#d9b45c') +
    line('M46 164h108', 2, light),
  // Written out because form only fills and line only strokes, while the lenses need both. They
  // let a little of the ground through.
  glasses: ({ main, dark }) =>
    `<path d="M24 82h62q4 52-30 52T24 82zM114 82h62q2 52-30 52t-32-52z" fill="${dark}" fill-opacity=".85" stroke="${main}" stroke-width="7"/>` +
    line('M86 90q14-12 28 0M24 84L10 74M176 84l14-10', 7, main) +
    line('M40 94l14 0M130 94h14', 4, '#ffffff66'),
  // Takes no ink, so a tyre looks the same in every colour.
  tyre: () =>
    disc(100, 100, 76, '#23262b') +
    ring(100, 100, 70, 8, '#3a3f46') +
    disc(100, 100, 48, steel) +
    disc(100, 100, 42, '#eef1f5') +
    [0, 72, 144, 216, 288]
      .map((turn) => `<path d="M93 98l-5-38h24l-5 38z" fill="#9aa3ad" transform="rotate(${turn} 100 100)"/>`)
      .join('') +
    disc(100, 100, 11, '#5b636d'),
  carstereo: ({ main, dark }) =>
    box(18, 54, 164, 96, 8, main) +
    box(46, 62, 126, 80, 4, sky) +
    disc(32, 78, 8, dark) +
    disc(32, 102, 5, steel) +
    disc(32, 120, 5, steel) +
    line('M62 84h60M62 100h84M62 116h40', 6, '#ffffffaa'),
  // The last two strokes cross at 131, 124 and make the plus; the first is the minus.
  battery: ({ main, dark, light }) =>
    box(52, 52, 22, 16, 3, steel) +
    box(126, 52, 22, 16, 3, steel) +
    box(28, 66, 144, 102, 8, main) +
    box(28, 66, 144, 22, 8, dark) +
    box(46, 102, 108, 44, 4, light) +
    line('M60 124h18M122 124h18M131 115v18', 5, dark),
  diapers: ({ main, dark, light }) =>
    box(34, 42, 132, 134, 12, main) +
    box(34, 42, 132, 22, 10, dark) +
    disc(100, 116, 38, '#fff') +
    disc(100, 112, 21, '#f6cfae') +
    disc(92, 110, 3, night) +
    disc(108, 110, 3, night) +
    line('M94 119q6 5 12 0', 3, '#c65b5b') +
    box(84, 48, 32, 9, 4, light),
  // The hood is a quarter of a circle around 100, 98, and the light line marks its straight front
  // edge.
  stroller: ({ main, dark, light }) =>
    form('M44 98a56 56 0 0 1 56-56v56z', dark) +
    form('M44 98h102q-6 42-48 42T44 98z', main) +
    line('M146 98l20-44h14M70 138l-12 18M122 136l14 20', 7, steel) +
    disc(56, 160, 16, night) +
    disc(138, 160, 16, night) +
    disc(56, 160, 6, steel) +
    disc(138, 160, 6, steel) +
    line('M100 42v56', 3, light),
  // Also what drawPicture draws for a shape that has no entry here, so this key must stay.
  pouch: ({ main, dark, light }) =>
    form('M54 30h92l6 138q0 8-8 8H56q-8 0-8-8z', main) +
    box(54, 26, 92, 16, 3, dark) +
    disc(100, 104, 31, light) +
    `<ellipse cx="100" cy="104" rx="13" ry="20" fill="${dark}" transform="rotate(24 100 104)"/>` +
    line('M94 88q12 16 12 32', 3, light) +
    box(74, 146, 52, 8, 3, light),
  // The foil's edge has twelve steps of 9 units, 108 in all, exactly the width of the wrapper. It
  // comes last, so that its points lie over the chocolate.
  chocolate: ({ main, dark, light }) =>
    box(50, 26, 100, 76, 4, '#6b3f22') +
    [56, 88, 120].map((x) => box(x, 34, 26, 26, 3, '#84512f') + box(x, 66, 26, 26, 3, '#84512f')).join('') +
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
  // The second card lies 4 units to the left of the first and 8 above it, so the dark one shows at
  // the right and below.
  card: ({ main, dark, light }) =>
    box(26, 62, 148, 96, 10, dark) +
    box(22, 54, 148, 96, 10, main) +
    box(36, 78, 26, 20, 4, '#f2c94c') +
    line('M36 116h24M70 116h24M104 116h24', 5, light) +
    line('M36 132h50', 4, light) +
    disc(136, 132, 9, light) +
    disc(148, 132, 9, dark),
}
