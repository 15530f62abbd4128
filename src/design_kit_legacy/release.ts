import { currentRelease, type Release } from '../design_kit'
import { looks } from './looks'
import { color, condition, elevation, fontSize } from './tokens'

/** The kit's older release: its own tokens and looks over the current ones. */
export const legacyRelease: Release = {
  ...currentRelease,
  color,
  condition,
  elevation,
  fontSize,
  looks,
}
