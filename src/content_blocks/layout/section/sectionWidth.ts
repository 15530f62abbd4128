import { BrandManager, type BrandKey } from '../../../core/brand'
import { screenWidth } from '../../../platform/screenSize'

/** The room within a section, where the brand draws it as a card; elsewhere it is the screen's. */
export const sectionWidth = () => (isCard[BrandManager.brand] ? screenWidth() - 24 : undefined)
const isCard: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: true }
