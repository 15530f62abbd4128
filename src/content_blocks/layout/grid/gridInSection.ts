import { screenWidth } from '../../../content_engine'
import type { ComponentData } from '../../../core/api'
import { BrandManager } from '../../../core/brand'

/** A published block inside a section. Where sections are cards, a grid has the card's width and not the screen's. */
export const gridInSection = (component: ComponentData): ComponentData =>
  component.type === 'zemba-grid' && (BrandManager.isOvra || BrandManager.isVrun)
    ? { ...component, width: screenWidth() - 24 }
    : component
