import { screenWidth } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'

/** The room within a section, where the brand draws it as a card; elsewhere it is the screen's. */
export const sectionWidth = () =>
  BrandManager.isOvra || BrandManager.isVrun ? screenWidth() - 24 : undefined
