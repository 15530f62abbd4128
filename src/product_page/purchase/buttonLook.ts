import type { ButtonProps } from '../../design_kit'

type Sale = { isOfStores: boolean; isInternational: boolean }

/** What the buy button says, with the icon before it. */
export const buttonLook = (brand: string, sale: Sale): Pick<ButtonProps, 'value' | 'icon'> => ({
  value: labelOf(brand, sale),
  icon: brand === 'vrun' ? undefined : iconOf(sale),
})

function labelOf(brand: string, { isOfStores }: Sale) {
  if (!isOfStores) return 'comprar'
  return brand === 'ovra' ? 'pegar ou receber hoje' : 'Retirar ou receber hoje!'
}

export function iconOf({ isOfStores, isInternational }: Sale): ButtonProps['icon'] {
  if (isInternational) return { image: 'icon-airplane', width: 20, height: 20, position: 'before' }
  return isOfStores ? undefined : { image: 'icon-basket', width: 15, height: 15, position: 'before' }
}
