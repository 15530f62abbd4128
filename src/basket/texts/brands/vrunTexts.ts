/*
 * Lists the texts and icons in which vrun differs from the common ones; unlike pilo and teka, it
 * spreads in no shared tables.
 */
import { checkoutLink } from '../../config/brandConstants'
import type { BrandTexts } from '../BasketTexts'
import { brandCard, drawing, ExtendedWarrantyIcon } from '../drawings'

/**
 * Only the empty header has an icon here, so the one for a filled basket isn't overridden.
 */
export const vrunTexts: BrandTexts = {
  brand: 'vrun',
  freightMessagePrefix: ' ',
  freight: { optionsId: { EXPRESS: 'Expressa' } },
  payment: { thanksLink: `${checkoutLink('vrun')}/` },
  basket: 'sacola',
  emptyBasket: 'Sacola vazia',
  removeProduct: 'Remover da sacola',
  conditionsTag: {
    NEW: 'NOVO',
    USED: 'USADO',
    REWRAPPED: 'REEMBALADO',
    INTERNATIONAL: 'INTERNACIONAL',
  },
  icons: {
    garantia_estendida: ExtendedWarrantyIcon,
    header_empty: drawing('icon-basket', 48, 48, { fill: '#6621ce' }),
    CARTAO_VRUN_MASTERCARD: brandCard('vrun'),
    VRUN_MASTER_CARD: brandCard('vrun'),
    VRUN_VISA_CARD: brandCard('vrun'),
  },
}
