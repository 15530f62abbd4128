import type { ReactNode } from 'react'
import type { BrandKey } from '../../core/brand'
import { Svg } from '../../design_kit'

/** An image with a size of its own, which the caller may change. */
export type BasketDrawing = (size: DrawingSize) => ReactNode
export type DrawingSize = { width?: number; height?: number }

/** An icon of the kit in the size, colour and brand that the basket draws it in. */
export const drawing = (image: string, width: number, height: number, look: Look = {}): BasketDrawing =>
  function Drawing(size) {
    const { fill, brand } = look
    return (
      <Svg image={image} width={width} height={height} fill={fill} theme={brand && { brand }} {...size} />
    )
  }
type Look = { fill?: string; brand?: BrandKey }

export const VisaCardIcon = drawing('icon-card-visa', 48, 31)
export const HipercardCardIcon = drawing('icon-card-hiper', 48, 31)
export const AmexCardIcon = drawing('icon-card-amex', 48, 31)
export const AuraCardIcon = drawing('icon-card-aura', 48, 31)
export const DinersCardIcon = drawing('icon-card-diners', 48, 32)
export const EloCardIcon = drawing('icon-card-elo', 48, 31)
export const ExtendedWarrantyIcon = drawing('icon-service-warranty-colourful', 24, 24)
export const HeaderIcon = drawing('icon-basket', 18, 18, { fill: '#000' })
export const CartHeaderIcon = drawing('icon-cart', 29, 24, { fill: '#858585' })
export const RemoveServiceIcon = drawing('icon-remove-service', 18, 18)
export const FurnitureAssemblyIcon: BasketDrawing = () => (
  <Svg image="icon-service-assembly" width={20} height={20} fill="#333" />
)

/** The icons for a line's services, as most brands have them. */
export const servicePictograms = {
  garantia_estendida: drawing('icon-service-warranty', 20, 20, { fill: '#333' }),
  roubo_furto: drawing('icon-service-theft', 20, 20, { fill: '#333' }),
  instalacao_side_by_side: drawing('icon-service-fridge', 20, 20, { fill: '#333' }),
  instalacao_ar_cond: drawing('icon-service-air-conditioner', 20, 20, { fill: '#333' }),
}

/** The brand's logos for its subscription. */
export function primeMarks(brand: BrandKey) {
  const prime = drawing('icon-prime', 57, 20, { brand })
  return { prime, prime_kelm: prime, prime_atomico: drawing('icon-prime-atomico', 76, 20) }
}

/** The card that a brand issues. */
export const brandCard = (brand: BrandKey) => drawing('icon-brand-card', 48, 31, { brand })
