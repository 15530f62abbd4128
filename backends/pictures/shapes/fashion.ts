/*
 * Turns a palette into SVG markup for things worn or used for grooming, one independent function
 * per key. Pen helpers return strings that are joined from back to front, so labels, seams and
 * buckles follow the surface they lie on. The glasses also write one path element by hand. Many
 * outlines mirror around x 100, and a change to one half must be repeated in the other.
 */
import { box, disc, form, line, discs, boxes, night, steel, gold, paper, wood, type Shapes } from './pen'

/** Clothes and beauty. */
export const fashion: Shapes = {
  // The liquid is inset by 8 units from the light glass at the sides and bottom, so the glass
  // shows as a wall. The label's alpha pair cc is 80 percent, which lets a little of the liquid
  // colour through.
  perfume: ({ main, dark, light }) =>
    box(82, 26, 36, 34, 5, dark) +
    box(88, 60, 24, 12, 0, gold) +
    box(52, 72, 96, 104, 14, light) +
    box(60, 98, 80, 70, 9, main) +
    box(76, 112, 48, 34, 3, '#ffffffcc') +
    line('M86 124h28M92 134h16', 3, dark),
  cream: ({ main, dark, light }) =>
    box(46, 72, 108, 34, 8, dark) +
    form('M50 106h100v50q0 20-20 20H70q-20 0-20-20z', main) +
    box(68, 120, 64, 34, 4, '#ffffffdd') +
    line('M80 132h40M88 142h24', 3, dark) +
    box(54, 78, 92, 6, 3, light),
  shoe: ({ main, dark, light }) =>
    form('M26 84q22 16 40-8l18 8q28 40 76 44 22 4 22 26H22q-4-40 4-70z', main) +
    box(18, 150, 166, 18, 9, paper) +
    box(18, 160, 166, 10, 5, light) +
    line('M86 92l14-12M98 104l14-12M112 114l12-12', 5, '#fff') +
    form('M28 112q40 20 84 30H24z', dark),
  backpack: ({ main, dark, light }) =>
    line('M80 38q0-18 20-18t20 18', 8, dark) +
    form('M52 86q0-54 48-54t48 54v74q0 16-16 16H68q-16 0-16-16z', main) +
    box(64, 112, 72, 52, 10, dark) +
    line('M64 90h72M76 128h48', 5, light) +
    boxes(16, 54, 8, dark, [40, 104], [144, 104]),
  // Body and sleeves are one closed path, mirrored around x 100: the cuffs reach 22 and 178, which
  // add up to 200. The collar is a separate stroke that follows nearly the same curve as the
  // neckline.
  shirt: ({ main, dark }) =>
    form('M70 34l-48 28 16 38 20-10v82h84V90l20 10 16-38-48-28q-30 26-60 0z', main) +
    line('M70 36q30 28 60 0', 6, dark) +
    line('M58 90v-16M142 90v-16', 3, dark),
  bag: ({ main, dark, light }) =>
    line('M66 84q0-52 34-52t34 52', 8, dark) +
    form('M40 76h120l12 92q0 8-8 8H36q-8 0-8-8z', main) +
    box(36, 100, 128, 6, 2, dark) +
    box(88, 94, 24, 20, 5, gold) +
    line('M46 164h108', 2, light),
  // Both lenses share one handwritten path because it needs a see-through fill and a solid outline
  // together, while form is given just a path and a colour here. Its stroke width of 7 matches the
  // bridge and temples below, so the frame looks like one piece.
  glasses: ({ main, dark }) =>
    `<path d="M24 82h62q4 52-30 52T24 82zM114 82h62q2 52-30 52t-32-52z" fill="${dark}" fill-opacity=".85" stroke="${main}" stroke-width="7"/>` +
    line('M86 90q14-12 28 0M24 84L10 74M176 84l14-10', 7, main) +
    line('M40 94l14 0M130 94h14', 4, '#ffffff66'),
  lipstick: ({ main }) =>
    form('M66 92V50q4-22 36-28v70z', main) +
    form('M66 60q4-30 36-38-8 32-36 38z', '#ffffff44') +
    box(62, 88, 44, 28, 3, gold) +
    box(56, 114, 56, 62, 5, night) +
    box(126, 82, 46, 94, 7, night) +
    box(126, 150, 46, 7, 0, gold),
  shampoo: ({ main, dark, light }) =>
    line('M104 52V30H70v8', 9, dark) +
    box(86, 46, 36, 24, 5, dark) +
    form('M58 88q0-22 24-22h44q24 0 24 22v72q0 16-16 16H74q-16 0-16-16z', main) +
    box(70, 100, 68, 54, 9, '#ffffffdd') +
    form('M104 106q12 14 12 21a12 12 0 0 1-24 0q0-7 12-21z', light) +
    line('M86 146h36', 4, dark),
  shaver: ({ main, dark, light }) =>
    form('M78 76h44l6 76q0 24-28 24t-28-24z', main) +
    box(84, 62, 32, 18, 4, night) +
    form('M58 34q42-22 84 0l-12 32H70z', dark) +
    discs(13, steel, [78, 42], [122, 42], [100, 54]) +
    disc(100, 104, 10, light) +
    line('M92 136h16M92 148h16', 5, dark),
  // The legs part at 100, 88: the path climbs 84 units from one hem at y 172 and drops the same 84
  // to the other. The waistband is painted over the top edge, and the stitching follows so that it
  // stays visible.
  jeans: ({ main, dark, light }) =>
    form('M58 24h84l12 148q0 4-4 4h-34q-4 0-4-4l-12-84-12 84q0 4-4 4H50q-4 0-4-4z', main) +
    box(57, 22, 86, 14, 3, dark) +
    line('M100 36v34q-10 4-12-4V38', 2.5, light) +
    line('M62 54q16 0 20-16M138 54q-16 0-20-16', 2.5, light) +
    disc(100, 29, 4, gold) +
    line('M50 164h36M114 164h36', 2.5, light),
  // The strap goes first and disappears under the case. Four marks stand 28 to 34 units from the
  // centre, inside the dial's radius of 41. Both hands start at 100, 100, and the gold pin comes
  // last to cover their joint.
  wristwatch: ({ main, dark }) =>
    form('M76 18h48l6 46H70zM70 136h60l-6 42H76z', wood) +
    disc(100, 100, 50, gold) +
    disc(100, 100, 41, main) +
    line('M100 66v6M100 128v6M66 100h6M128 100h6', 4, paper) +
    line('M100 100V78M100 100l18 10', 5, paper) +
    disc(100, 100, 4, gold) +
    box(148, 94, 10, 12, 3, dark),
  cap: ({ main, dark, light }) =>
    form('M24 134q-4-82 68-82 62 0 66 74z', main) +
    line('M92 54q-30 22-32 78M92 54q30 20 34 72', 3, dark) +
    box(82, 46, 20, 9, 4, dark) +
    form('M82 130q70-18 108 12 4 12-10 10-48-12-96-4z', dark) +
    disc(92, 96, 15, light),
  // The waist is the narrowest point, x 76 to 124 at y 96. The belt spans 74 to 126, slightly
  // wider, and so covers the corners where bodice and skirt meet.
  dress: ({ main, dark, light }) =>
    line('M76 22v22M124 22v22', 6, dark) +
    form('M72 40q28 22 56 0l4 32-8 24 36 74q-60 12-120 0l36-74-8-24z', main) +
    box(74, 90, 52, 10, 4, dark) +
    discs(5, light, [84, 122], [112, 116], [98, 146], [70, 152], [128, 148]),
  // The rear card is the same size, shifted 4 right and 8 down, so only a dark edge shows. The two
  // discs have radius 9 and centres 12 apart, so they overlap by 6, with the dark one on top.
  card: ({ main, dark, light }) =>
    box(26, 62, 148, 96, 10, dark) +
    box(22, 54, 148, 96, 10, main) +
    box(36, 78, 26, 20, 4, gold) +
    line('M36 116h24M70 116h24M104 116h24', 5, light) +
    line('M36 132h50', 4, light) +
    disc(136, 132, 9, light) +
    disc(148, 132, 9, dark),
}
