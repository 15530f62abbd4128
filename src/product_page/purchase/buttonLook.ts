import type { BrandKey } from '../../core/brand'
import type { ButtonProps } from '../../design_kit'

type Sale = { isOfStores: boolean; isInternational: boolean }

/** The text and icon of the buy button. */
export const buttonLook = (brand: BrandKey, sale: Sale): Pick<ButtonProps, 'value' | 'icon'> => ({
  value: sale.isOfStores ? looks[brand].ofStores : 'comprar',
  icon: looks[brand].hasIcon ? iconOf(sale) : undefined,
})

const ofStores = 'Retirar ou receber hoje!'
const looks: Record<BrandKey, { ofStores: string; hasIcon: boolean }> = {
  ovra: { ofStores: 'pegar ou receber hoje', hasIcon: true },
  teka: { ofStores, hasIcon: true },
  pilo: { ofStores, hasIcon: true },
  vrun: { ofStores, hasIcon: false },
}

export function iconOf({ isOfStores, isInternational }: Sale): ButtonProps['icon'] {
  if (isInternational) return { image: 'icon-airplane', width: 20, height: 20, position: 'before' }
  return isOfStores ? undefined : { image: 'icon-basket', width: 15, height: 15, position: 'before' }
}
