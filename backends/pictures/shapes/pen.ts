/** The colours that a shape is drawn with: its own, a darker and a lighter one. */
type Ink = { main: string; dark: string; light: string }
/** Drawings by name, 200 by 200, standing on the line y = 176. */
export type Shapes = Record<string, (ink: Ink) => string>

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`
export const oval = (x: number, y: number, width: number, height: number, fill: string, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}" transform="rotate(${turn} ${x} ${y})"/>`
export const ring = (x: number, y: number, radius: number, width: number, stroke: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`
export const form = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`
export const line = (path: string, width: number, stroke: string) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

type Point = [x: number, y: number]
/** Equal discs. */
export const discs = (radius: number, fill: string, ...centres: Point[]) =>
  centres.map(([x, y]) => disc(x, y, radius, fill)).join('')
/** Equal boxes. */
export const boxes = (width: number, height: number, radius: number, fill: string, ...corners: Point[]) =>
  corners.map(([x, y]) => box(x, y, width, height, radius, fill)).join('')
/** Repeats a part in a circle around a point. */
export const around = (x: number, y: number, times: number, part: string) =>
  Array.from(
    { length: times },
    (_, index) => `<g transform="rotate(${(index * 360) / times} ${x} ${y})">${part}</g>`,
  ).join('')
/** Tyres with their hubs. */
export const wheels = (radius: number, hub: number, ...centres: Point[]) =>
  discs(radius, night, ...centres) + discs(hub, steel, ...centres)
/** Two eyes, each `far` from the middle, over a smile. */
export const face = (x: number, y: number, far: number) =>
  discs(3, night, [x - far, y], [x + far, y]) +
  line(`M${x - far * 0.8} ${y + far * 1.2}q${far * 0.8} ${far * 0.7} ${far * 1.6} 0`, 3, '#c65b5b')

export const glass = '#9fc4e8'
export const night = '#1d2430'
export const sky = 'url(#sky)'
export const steel = 'url(#steel)'
export const gold = '#d9b45c'
export const paper = '#e6ecf3'
export const green = '#5ad08a'
/** Fixed colours, used in drawings beside their own colour. */
export const wood = '#6b4a2e'
export const skin = '#f3c9a5'
export const red = '#d94f4f'
export const yellow = '#f2bf3a'
