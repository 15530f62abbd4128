import { shapes, type Ink } from './shapes'

/** A product's picture: its shape in its colour, lit from above, with a shadow on the ground. */
export function drawPicture(shape: string, colour: string) {
  const draw = shapes[shape] ?? shapes.pouch
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 200 200">
<defs><linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#4a7bd8"/><stop offset=".55" stop-color="#8d6fe0"/><stop offset="1" stop-color="#f2a27c"/></linearGradient></defs>
<rect width="200" height="200" fill="#fff"/><ellipse cx="100" cy="177" rx="74" ry="6" fill="#1c2738" fill-opacity=".13"/>
${draw?.(inkOf(colour)) ?? ''}</svg>`
}

const inkOf = (colour: string): Ink => ({
  main: colour,
  dark: shade(colour, -0.28),
  light: shade(colour, 0.45),
})

/** A colour brought nearer to white (above 0) or to black (below 0). */
export function shade(colour: string, amount: number) {
  const target = amount > 0 ? 255 : 0
  const channels = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
  return `#${channels.map((one) => hex(one + (target - one) * Math.abs(amount))).join('')}`
}
const hex = (value: number) => Math.round(value).toString(16).padStart(2, '0')
