import { shapes } from './shapes'

const room =
  '<path d="M0 0h200v150H0z" fill="#e8e4dc"/><path d="M0 150h200v50H0z" fill="#c9ad8b"/><path d="M0 147h200v4H0z" fill="#fff"/>' +
  '<path d="M140 14h46v56h-46z" fill="#fff"/><path d="M144 18h38v48h-38z" fill="#b9d3e6"/><path d="M161 18h4v48h-4zM144 40h38v4h-38z" fill="#fff"/>' +
  '<path d="M20 146q-9-40-2-54 9 20 2 54 0-36 13-44 0 28-13 44z" fill="#7fa37a"/><path d="M8 142h24l-4 24H12z" fill="#b9714c"/>'
const table =
  '<path d="M0 0h200v138H0z" fill="#dfe7ea"/><circle cx="158" cy="52" r="34" fill="#f6efe0"/><path d="M0 138h200v62H0z" fill="#b98d63"/><path d="M0 138h200v5H0z" fill="#cda47c"/>' +
  '<path d="M160 122h24v20q0 10-12 10t-12-10z" fill="#fff"/><path d="M184 126q11 0 9 9t-11 8" fill="none" stroke="#fff" stroke-width="3.5"/>'

/** The views of a product: its transformation, and what is around it. */
const views: Record<string, [place: string, around?: string]> = {
  turned: ['translate(200 0) scale(-1 1)'],
  near: ['translate(-66 -70) scale(1.75)'],
  'at-home': ['translate(34 44) scale(.72)', room],
  'on-table': ['translate(18 40) scale(.68)', table],
}

/** A product's picture: its shape in its colour, lit from above, with a soft shadow on the ground. */
export function drawPicture(shape: string, colour: string, view = 'front') {
  const draw = shapes[shape] ?? shapes.pouch
  const [place, around = ''] = (Object.hasOwn(views, view) && views[view]) || ['']
  const ink = { main: 'url(#main)', dark: 'url(#dark)', light: 'url(#light)' }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 200 200">
<defs>${lit('main', colour)}${lit('dark', shade(colour, -0.28))}${lit('light', shade(colour, 0.45))}${lit('steel', '#c0c7cf')}
<linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#4a7bd8"/><stop offset=".55" stop-color="#8d6fe0"/><stop offset="1" stop-color="#f2a27c"/></linearGradient>
<radialGradient id="shadow"><stop offset=".35" stop-color="#1c2738" stop-opacity=".26"/><stop offset="1" stop-color="#1c2738" stop-opacity="0"/></radialGradient></defs>
<rect width="200" height="200" fill="#fff"/>${around}<g transform="${place}"><ellipse cx="100" cy="177" rx="92" ry="9" fill="url(#shadow)"/>
${draw?.(ink) ?? ''}</g></svg>`
}

/** A product's picture without its white background. */
export const drawCutout = (shape: string, colour: string) =>
  drawPicture(shape, colour).replace('<rect width="200" height="200" fill="#fff"/>', '')

/** A product as an icon in one colour, which the app sets. Light parts of the drawing become transparent. */
export const drawIcon = (shape: string) =>
  drawCutout(shape, '#202020')
    .replace(/<ellipse[^>]*fill="url\(#shadow\)"\/>/, '')
    .replace('</defs>', `${asMask}</defs>`)
    .replace('<g transform="">', '<g filter="url(#as-mask)">')
const asMask =
  '<filter id="as-mask" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -.26 -.86 -.09 1.1 0"/></filter>'

/** A gradient for a colour lit from the upper left, the same for the whole drawing. */
const lit = (id: string, colour: string) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="40" y1="10" x2="160" y2="190"><stop offset="0" stop-color="${shade(colour, 0.26)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.2)}"/></linearGradient>`

/** Mixes a colour with white (above 0) or with black (below 0). */
export function shade(colour: string, amount: number) {
  const target = amount > 0 ? 255 : 0
  const channels = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
  return `#${channels.map((one) => hex(one + (target - one) * Math.abs(amount))).join('')}`
}
const hex = (value: number) => Math.round(value).toString(16).padStart(2, '0')
