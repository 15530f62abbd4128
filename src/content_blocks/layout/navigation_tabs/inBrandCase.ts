import { BrandManager, type BrandKey } from '../../../core/brand'
import { getTextTransform } from '../../../design_kit'

/** A published label in the brand's case, or as it was written. */
export const inBrandCase = (text = '') =>
  isAsWritten[BrandManager.brand] ? text : getTextTransform(BrandManager.brand, text)
const isAsWritten: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
