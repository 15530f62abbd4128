/** A vector picture in its view box, 24 by 24 where none is named. */
export type Drawing = { box?: string; paths: Shape[] }
export type Drawings = Record<string, Drawing>

/** A shape takes the fill that its icon is asked for, else its own colour. */
export type Shape = {
  d: string
  color?: string
  rule?: 'evenodd'
  /** Draws the path as a line of this width. */
  line?: number
  /** Keeps its own colour whatever the fill. */
  fixed?: boolean
}

export const icon = (d: string, box?: string): Drawing => ({ box, paths: [{ d }] })
export const outline = (d: string, line = 2): Drawing => ({ paths: [{ d, line }] })
/** Later paths are holes in the first, so that the icon stands on any ground. */
export const cutOut = (color: string, paths: string[], box?: string): Drawing => ({
  box,
  paths: [{ d: paths.join(''), color, rule: 'evenodd' }],
})

export const roundedBox = (x: number, y: number, width: number, height: number, radius: number) => {
  const turn = `a${radius} ${radius} 0 0 1 `
  const [across, down] = [width - 2 * radius, height - 2 * radius]
  return `M${x + radius} ${y}h${across}${turn}${radius} ${radius}v${down}${turn}-${radius} ${radius}h-${across}${turn}-${radius}-${radius}v-${down}${turn}${radius}-${radius}z`
}
