import { BrandManager } from '../../../core/brand'
import { getTextTransform } from '../../../design_kit'

/** A published label in the brand's case; one brand shows its own as they were written. */
export const inBrandCase = (text = '') =>
  BrandManager.isPilo ? text : getTextTransform(BrandManager.brand, text)
