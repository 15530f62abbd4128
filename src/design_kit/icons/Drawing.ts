/** A vector picture in its view box, 24 by 24 where none is named. */
export type Drawing = { box?: string; paths: Shape[] }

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

export const icon = (...paths: string[]): Drawing => ({ paths: paths.map((d) => ({ d })) })
export const outline = (d: string, line = 2): Drawing => ({ paths: [{ d, line }] })
