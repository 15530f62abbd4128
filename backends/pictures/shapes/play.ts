/*
 * Draws a wrapped gift and a gold trophy as SVG strings, each painted from back to front.
 */
import { around, box, disc, form, gold, line, steel, wood, type Shapes } from './pen'

/** What games are won with. */
export const play: Shapes = {
  gift: ({ main, dark, light }) =>
    form('M100 62q-44-46-58-20-10 24 58 20 44-46 58-20 10 24-58 20z', light) +
    disc(100, 60, 9, dark) +
    box(34, 92, 132, 84, 6, main) +
    box(26, 64, 148, 32, 6, dark) +
    box(88, 64, 24, 112, 0, light) +
    line('M46 112v48', 4, '#ffffff33'),
  // The star is one triangle turned five times by 72 degrees around (100, 66). The disc's radius
  // of 8 equals half the triangle's base and covers the middle.
  trophy: ({ main, light }) =>
    line('M56 46H30q0 44 34 48M144 46h26q0 44-34 48', 9, gold) +
    form('M52 28h96q2 82-48 92-50-10-48-92z', gold) +
    form('M66 36h12q-2 48 14 68-26-14-26-68z', '#ffffff66') +
    box(90, 116, 20, 30, 3, gold) +
    box(62, 142, 76, 34, 5, wood) +
    box(78, 152, 44, 13, 2, steel) +
    `<g transform="translate(0 2)">${around(100, 66, 5, form('M100 44l8 22h-16z', light))}${disc(100, 66, 8, main)}</g>`,
}
