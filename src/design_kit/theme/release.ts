import { color } from '../tokens/color'
import { elevation, fontSize, spacing } from '../tokens/sizes'
import { textTransform } from '../tokens/textCase'

/** What sets one release of the kit apart: the tokens that its components draw with. */
export const currentRelease = { color, elevation, fontSize, spacing, textTransform }
export type Release = typeof currentRelease
