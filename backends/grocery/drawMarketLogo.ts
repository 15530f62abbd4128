/*
 * Draws a market's logo as SVG text from its id and name alone, so a market keeps the same logo
 * without any stored picture. The id chooses the ink and the sign, and the name's first word is
 * fitted underneath.
 */
import { shade } from '../pictures/drawPicture'

const inks = ['#2e7d32', '#c62828', '#ef6c00', '#00838f', '#6a1b9a', '#ad8b00']
const signs = [
  // a leaf, a basket, a sun, an apple
  '<path d="M46 74q-6-38 38-44 4 44-38 44zm0 0l20-24"/>',
  '<path d="M32 48h56l-8 28H40zM46 48l10-20M74 48L64 28"/>',
  '<path d="M34 68a26 26 0 0 1 52 0zM60 26v8M28 40l6 6M92 40l-6 6"/>',
  '<path d="M60 42q-26-14-26 12 2 24 26 22 24 2 26-22 0-26-26-12zm0 0q0-12 10-16"/>',
]

/** A market's round sign with the first word of its name. */
export function drawMarketLogo(id: number, name: string) {
  // The remainder keeps any whole id from 0 up within the list. Id 7 gets the second ink and, by
  // the same means, the fourth sign, the apple.
  const ink = inks[id % inks.length] ?? ''
  const [first = ''] = name.split(' ')
  // Counts 0.6 of the font size as a letter's width, to fit the word into 96 units. Up to eight
  // letters stay at 18; ten shrink to 16.
  const size = Math.min(18, 96 / (first.length * 0.6))
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 120 120"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${shade(ink, 0.2)}"/><stop offset="1" stop-color="${shade(ink, -0.15)}"/></linearGradient></defs><path d="M0 0h120v120H0z" fill="url(#g)"/><g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${signs[id % signs.length]}</g><text x="60" y="100" fill="#fff" font-family="Roboto,Arial,sans-serif" font-weight="700" font-size="${size}" text-anchor="middle">${first}</text></svg>`
}
