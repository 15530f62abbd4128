/*
 * Draws head-and-shoulders portraits as SVG strings, with the neck under the head and the fringe
 * over it. The shoulders run down to y = 200, the picture's lower edge, instead of standing on the
 * line used for products.
 */
import { box, disc, form, line, face, night, type Shapes } from './pen'

/**
 * Separate from the pen's skin, which the doll uses.
 */
const skin = '#e0a987'

/** Who speaks to customers. */
export const people: Shapes = {
  presenter: ({ main, dark, light }) =>
    form('M50 96q-6-66 50-66t50 66l8 34H42z', night) +
    form('M20 200q4-58 56-62h48q52 4 56 62z', main) +
    form('M76 138l24 34 24-34z', light) +
    box(86, 112, 28, 34, 12, skin) +
    disc(100, 88, 36, skin) +
    form('M62 86q2-42 38-42t38 42q-18-4-30-22-16 20-46 22z', night) +
    face(100, 90, 13) +
    line('M150 186l-18-40', 5, dark),
  /** A portrait that fits whoever wrote the book. */
  writer: ({ main, dark, light }) =>
    form('M20 200q4-58 56-62h48q52 4 56 62z', main) +
    form('M76 138l24 34 24-34z', light) +
    box(86, 112, 28, 34, 12, skin) +
    disc(100, 88, 36, skin) +
    form('M63 84q-2-42 37-42t37 42q-8-16-20-22-22 10-40 4-10 6-14 18z', night) +
    face(100, 90, 13) +
    line('M80 88a9 9 0 1 0 14 0a9 9 0 1 0-14 0M106 88a9 9 0 1 0 14 0a9 9 0 1 0-14 0M94 88h12', 2.5, dark),
}
