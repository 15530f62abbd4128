import { color } from '../tokens/color'
import { condition } from '../tokens/condition'
import { elevation, fontSize, spacing } from '../tokens/sizes'
import { textTransform } from '../tokens/textCase'

/** What sets one release of the kit apart: the tokens that its components draw with. */
export const currentRelease = { color, condition, elevation, fontSize, spacing, textTransform }
export type Release = typeof currentRelease
