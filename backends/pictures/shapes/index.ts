import { appliances } from './appliances'
import { electronics } from './electronics'
import { family } from './family'
import { fashion } from './fashion'
import { furniture } from './furniture'
import { garage } from './garage'
import { groceries } from './groceries'
import { leisure } from './leisure'
import { people } from './people'
import type { Shapes } from './pen'
import { play } from './play'

/** One drawing for each kind of product, and for who presents them. */
export const shapes: Shapes = {
  ...electronics,
  ...appliances,
  ...furniture,
  ...fashion,
  ...leisure,
  ...family,
  ...groceries,
  ...garage,
  ...people,
  ...play,
}
