import { shapes } from './shapes'

/** A product's picture: its shape in its colour, lit from above, with a soft shadow on the ground. */
export function drawPicture(shape: string, colour: string) {
  const draw = shapes[shape] ?? shapes.pouch
  const ink = { main: 'url(#main)', dark: 'url(#dark)', light: 'url(#light)' }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 200 200">
<defs>${lit('main', colour)}${lit('dark', shade(colour, -0.28))}${lit('light', shade(colour, 0.45))}${lit('steel', '#c0c7cf')}
<linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#4a7bd8"/><stop offset=".55" stop-color="#8d6fe0"/><stop offset="1" stop-color="#f2a27c"/></linearGradient>
<radialGradient id="shadow"><stop offset=".35" stop-color="#1c2738" stop-opacity=".26"/><stop offset="1" stop-color="#1c2738" stop-opacity="0"/></radialGradient></defs>
<rect width="200" height="200" fill="#fff"/><ellipse cx="100" cy="177" rx="92" ry="9" fill="url(#shadow)"/>
${draw?.(ink) ?? ''}</svg>`
}

/** A product's picture without its white ground. */
export const drawCutout = (shape: string, colour: string) =>
  drawPicture(shape, colour).replace('<rect width="200" height="200" fill="#fff"/>', '')

/** A colour with the light falling on it from the upper left, the same over the whole drawing. */
const lit = (id: string, colour: string) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="40" y1="10" x2="160" y2="190"><stop offset="0" stop-color="${shade(colour, 0.26)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.2)}"/></linearGradient>`

/** A colour brought nearer to white (above 0) or to black (below 0). */
export function shade(colour: string, amount: number) {
  const target = amount > 0 ? 255 : 0
  const channels = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
  return `#${channels.map((one) => hex(one + (target - one) * Math.abs(amount))).join('')}`
}
const hex = (value: number) => Math.round(value).toString(16).padStart(2, '0')
