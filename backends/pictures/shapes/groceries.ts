/*
 * Draws market goods as strings of SVG elements, one function for each name. A function receives
 * the three inks and joins the strings that the pen's helpers return, keeping nothing between
 * calls. SVG paints in the order of the string, so later parts cover earlier ones and the order of
 * the terms matters. The index spreads this table among others, where a later group with the same
 * name would replace a drawing from here.
 */
import { box, disc, discs, form, line, oval, type Shapes } from './pen'

const leaf = '#4f8f3a'
const cap = '#d9dde2'

/** What stands on the shelves of a market. */
export const groceries: Shapes = {
  // The wave's lower corners curve by 3, like the white body's, so no colour sticks out: 140 + 33
  // + 3 = 176, and the body ends at 58 + 118 = 176.
  carton: ({ main, dark, light }) =>
    form('M62 58l18-30h40l18 30z', dark) +
    box(76, 22, 48, 12, 3, dark) +
    box(62, 58, 76, 118, 3, '#fbfbf8') +
    box(62, 58, 76, 34, 0, main) +
    form('M62 150q20-18 38-4t38-6v33q0 3-3 3H65q-3 0-3-3z', main) +
    disc(100, 118, 17, light) +
    disc(108, 38, 7, cap),
  // An oval's width is a radius: 50 around x = 100 spans 50 to 150, just as wide as the body.
  tin: ({ main, dark, light }) =>
    box(50, 52, 100, 122, 10, '#c4cad1') +
    box(50, 66, 100, 94, 0, main) +
    oval(100, 54, 50, 11, cap, 0) +
    oval(100, 54, 40, 7, '#b3bac2', 0) +
    oval(100, 114, 33, 26, light, 0) +
    discs(11, dark, [88, 112], [112, 106], [104, 124]),
  sack: ({ main, dark, light }) =>
    form('M52 36q48 10 96 0l8 132q0 8-8 8H52q-8 0-8-8z', main) +
    form('M50 28h100l-2 16q-48 8-96 0z', dark) +
    box(64, 68, 72, 60, 8, light) +
    line('M78 90h44M78 106h30', 6, dark) +
    oval(100, 150, 36, 8, light, 0),
  fruit: ({ main, dark }) =>
    disc(66, 132, 41, dark) +
    disc(134, 132, 41, dark) +
    disc(100, 104, 46, main) +
    oval(84, 88, 9, 15, 'rgba(255,255,255,.4)', 34) +
    line('M100 62q0-18 10-28', 5, '#7a5230') +
    form('M106 50q8-26 40-20-6 26-40 20z', leaf),
  bananas: ({ main, dark }) =>
    form('M64 36q-8 96 96 112-18 30-66 16Q28 142 46 40z', dark) +
    form('M72 32q2 84 102 90-10 32-60 24Q48 130 54 36z', main) +
    box(50, 20, 22, 22, 5, '#8a6a2c'),
  leaves: ({ main, dark, light }) =>
    form('M100 176Q34 176 28 116q-2-36 24-44 8-34 48-44 40 10 48 44 26 8 24 44-6 60-72 60z', dark) +
    form('M100 172q-46-6-50-50 4-54 50-78 46 24 50 78-4 44-50 50z', main) +
    line(
      'M100 168V66M100 132q-20-6-28-24M100 132q20-6 28-24M100 104q-12-5-18-18M100 104q12-5 18-18',
      4,
      light,
    ),
  loaf: ({ main, dark, light }) =>
    form('M30 118q-10-46 34-50h72q44 4 34 50v46q0 10-10 10H40q-10 0-10-10z', main) +
    form('M44 118q-6-34 22-36h68q28 2 22 36v42H44z', light) +
    line('M70 70l12 24M100 68l12 24M130 70l10 20', 6, dark),
  // The eggs reach down to 102 + 28 = 130 and the tray starts at 116, so the tray must come later
  // to hide their lower ends.
  eggs: ({ main, dark }) =>
    [58, 100, 142]
      .map((x) => oval(x, 102, 20, 28, '#f3dcc0', 0) + oval(x - 6, 92, 4, 8, '#fff', 20))
      .join('') +
    form('M26 116h148l-12 52q-2 8-10 8H48q-8 0-10-8z', main) +
    line('M68 122l6 48M132 122l-6 48M100 122v48', 4, dark),
  cheese: ({ main, dark, light }) =>
    form('M24 112L128 52q44 12 48 60z', light) +
    form('M24 112h152v56q0 6-6 6H30q-6 0-6-6z', main) +
    discs(11, dark, [64, 146], [140, 136]) +
    discs(7, dark, [100, 160], [104, 128], [44, 128]),
  meat: ({ main, dark, light }) =>
    box(20, 62, 160, 112, 14, '#e6eaee') +
    box(30, 72, 140, 92, 10, '#f7f9fa') +
    form('M52 130q-12-40 32-46 44-10 64 16 16 32-22 48-58 18-74-18z', main) +
    form('M66 126q-6-22 22-28 30-6 42 10 8 18-16 28-38 12-48-10z', dark) +
    oval(94, 118, 13, 9, light, -14),
  // The sides are straight from y = 86 to 166, so the square label, from 96 to 140, fits the
  // bottle's width of 68.
  soda: ({ main, dark, light }) =>
    box(88, 18, 24, 14, 3, cap) +
    form('M88 32h24q0 22 14 34 8 8 8 20v80q0 10-10 10H76q-10 0-10-10V86q0-12 8-20 14-12 14-34z', main) +
    box(66, 96, 68, 44, 0, light) +
    oval(100, 118, 22, 12, dark, -12),
  cleaner: ({ main, dark, light }) =>
    box(88, 22, 26, 18, 3, dark) +
    form('M84 40h34q26 12 26 44v82q0 10-10 10H66q-10 0-10-10V84q0-32 28-44z', main) +
    box(68, 92, 64, 56, 8, light) +
    form('M100 100q18 20 0 36-18-16 0-36z', dark),
}
