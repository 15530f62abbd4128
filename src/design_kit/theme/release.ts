import { color } from '../tokens/color'
import { condition } from '../tokens/condition'
import { elevation, fontSize, spacing } from '../tokens/sizes'
import { looks, textTransform } from './looks'

/** What sets one release of the kit apart: the tokens that its components draw with, and their looks. */
export const currentRelease = { color, condition, elevation, fontSize, spacing, textTransform, looks }
export type Release = typeof currentRelease
