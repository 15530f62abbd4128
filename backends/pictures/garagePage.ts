/*
 * Answers a picture name with SVG text, or with undefined when the name is unknown. The fixed
 * scenes are put together once, when the module loads, and wait in a map, while a category's
 * picture is drawn anew at each call from the kind whose title matches the name. The scenes share
 * one car drawing and one disc with a tick. Product drawings get ids that begin with their shape,
 * because two drawings in one scene would otherwise both define a gradient called main.
 */
import { departments } from '../catalogue/departments'
import { siteName } from '../pages'
import { drawCutout, drawPicture } from './drawPicture'

/**
 * Width and height are units of the drawing; the picture itself is three times as large, so a
 * scene of 240 by 160 comes out at 720 by 480.
 */
const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`

/** A product's drawing as a part of a scene. */
const part = (shape: string, colour: string, x: number, y: number, size: number) =>
  drawCutout(shape, colour)
    .replace('width="600" height="600"', `x="${x}" y="${y}" width="${size}" height="${size}"`)
    .replaceAll(/(id="|url\(#)/g, `$1${shape}-`)

/**
 * The circles have no centre of their own, so they lie at 0, 0 and the translation places the
 * whole wheel. Five spokes stand 72 degrees apart.
 */
const wheel = (x: number) =>
  `<g transform="translate(${x} 142)"><circle r="25" fill="#1d2430"/><circle r="16" fill="#dfe4ea"/><circle r="13" fill="#aab3bd"/>` +
  `${[0, 72, 144, 216, 288].map((turn) => `<path d="M-3 0L-4-13H4L3 0z" fill="#eef1f5" transform="rotate(${turn})"/>`).join('')}<circle r="4" fill="#5b636d"/></g>`

/**
 * Later parts cover earlier ones, so the shadow comes first and the wheels last. The dark arches
 * have a radius of 31 and run from 56 to 118 and from 245 to 307; their middles, 87 and 276, are
 * where the wheels go.
 */
const car =
  '<defs><linearGradient id="paint" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ff4a55"/><stop offset=".55" stop-color="#e60014"/><stop offset="1" stop-color="#a3000e"/></linearGradient>' +
  '<linearGradient id="pane" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#e8f3fb"/><stop offset="1" stop-color="#8fb3cf"/></linearGradient>' +
  '<radialGradient id="ground"><stop offset=".4" stop-color="#1c2738" stop-opacity=".3"/><stop offset="1" stop-color="#1c2738" stop-opacity="0"/></radialGradient></defs>' +
  '<ellipse cx="180" cy="166" rx="170" ry="10" fill="url(#ground)"/>' +
  '<path d="M22 140q-8-1-8-12V104q0-14 14-18l50-9q32-42 64-45 44-4 84 0 22 3 56 44l44 9q20 5 21 25v20q0 10-9 10z" fill="url(#paint)"/>' +
  '<path d="M96 76q24-30 48-33 14-1 26-1v34zM180 42q28 0 42 2 16 4 42 32h-84z" fill="url(#pane)"/>' +
  '<path d="M22 108h316" stroke="#fff" stroke-opacity=".28" stroke-width="2"/><path d="M175 78v56M262 80q10 22-2 54M92 80q-8 24 2 54" fill="none" stroke="#7d000b" stroke-opacity=".5" stroke-width="1.6"/>' +
  '<path d="M188 90h18M104 90h18" stroke="#7d000b" stroke-width="4" stroke-linecap="round"/>' +
  '<path d="M322 88l16 6q7 4 8 14h-18q-8-2-8-12z" fill="#fff6d6"/><path d="M14 100h14q5 0 5 8t-5 8H14z" fill="#ffb199"/>' +
  '<path d="M8 132h34v9H14q-6 0-6-9zM318 132h32q0 9-7 9h-25z" fill="#2a303a"/>' +
  '<path d="M56 142a31 31 0 0 1 62 0zM245 142a31 31 0 0 1 62 0z" fill="#14181f"/>' +
  wheel(87) +
  wheel(276)

/**
 * The disc's radius of 74 leaves 6 units free above and below it.
 */
const scene = (drawing: string) => svg(240, 160, `<circle cx="120" cy="80" r="74" fill="#fdecee"/>${drawing}`)
/**
 * Half the width as height keeps the car's 360 by 180 proportions. The car's ids aren't prefixed,
 * so a scene holds one car at most.
 */
const smallCar = (x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size / 2}" viewBox="0 0 360 180">${car}</svg>`
/**
 * Drawn for a radius of 15 and scaled, stroke included: a radius of 17 enlarges it by about 1.13.
 */
const tick = (x: number, y: number, radius: number) =>
  `<g transform="translate(${x} ${y}) scale(${radius / 15})"><circle r="15" fill="#40cd28"/><path d="M-7 0l5 5 9-10" fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/></g>`

const pictures = new Map([
  ['carro.png', svg(360, 180, car)],
  [
    'passo1.png',
    scene(
      '<rect x="82" y="12" width="76" height="138" rx="11" fill="#333"/><rect x="87" y="20" width="66" height="122" rx="6" fill="#fff"/>' +
        smallCar(92, 28, 56) +
        ['Marca', 'Ano', 'Modelo']
          .map(
            (name, row) =>
              `<rect x="93" y="${64 + row * 17}" width="54" height="13" rx="3" fill="#fff" stroke="#ccc"/><text x="98" y="${73 + row * 17}" font-family="Roboto, Arial, sans-serif" font-size="7" fill="#666">${name}</text>`,
          )
          .join('') +
        '<rect x="93" y="118" width="54" height="15" rx="3" fill="#e60014"/><text x="120" y="128" text-anchor="middle" font-family="Roboto, Arial, sans-serif" font-size="7.5" font-weight="700" fill="#fff">salvar</text>',
    ),
  ],
  [
    'passo2.png',
    scene(
      part('tyre', '#222222', 48, 26, 84) +
        part('battery', '#2b6f9e', 112, 60, 68) +
        '<circle cx="146" cy="62" r="30" fill="#fff" fill-opacity=".35" stroke="#333" stroke-width="7"/><path d="M168 84l24 25" stroke="#333" stroke-width="11" stroke-linecap="round"/>' +
        tick(146, 62, 15),
    ),
  ],
  [
    'passo3.png',
    scene(
      '<path d="M92 52V40a28 28 0 0 1 56 0v12" fill="none" stroke="#a3000e" stroke-width="7"/><path d="M70 50h100l8 92q0 6-6 6H68q-6 0-6-6z" fill="#e60014"/><path d="M70 50h100l1 11H69z" fill="#a3000e"/>' +
        '<rect x="76" y="72" width="88" height="56" rx="8" fill="#fff"/>' +
        smallCar(80, 78, 80) +
        tick(172, 56, 17),
    ),
  ],
  ['check-verde.png', svg(30, 30, tick(15, 15, 14))],
])

const kinds = departments.flatMap((department) => department.kinds)

/** The garage page's own pictures, and those of its categories. */
export function garagePicture(name: string) {
  // For categorias-pneus.png the slug is pneus; a name of another form leaves it undefined.
  const slug = /^categorias-(.+)\.png$/.exec(name)?.[1]
  // Titles go through siteName before they are compared, and the first match in the order of the
  // departments wins.
  const kind = slug && kinds.find(({ title }) => siteName(title) === slug)
  // A slug without a kind also ends in the map, which gives undefined, and the route then answers
  // not found.
  return kind ? drawPicture(kind.picture, '#5b636d') : pictures.get(name)
}
