/*
 * Lists the texts and icons in which pilo differs from the common ones, on top of tables shared
 * with other brands.
 */
import { checkoutLink } from '../../config/brandConstants'
import type { BrandTexts } from '../BasketTexts'
import { brandCard, drawing, primeMarks, servicePictograms } from '../drawings'
import { subscriptionTexts } from './subscriptionTexts'

/**
 * Serves the filled and the empty basket alike, so both headers look the same.
 */
const cart = drawing('icon-cart', 29, 24, { fill: '#858585' })

/**
 * The shared tables are spread first, so a key written after them wins.
 */
export const piloTexts: BrandTexts = {
  ...subscriptionTexts,
  brand: 'pilo',
  freightMessagePrefix: 'em ',
  freight: {
    optionsId: { EXPRESS: 'Pra já', KELM: 'Retire perto de você', EXPRESSPRIME: 'Dorer pra já' },
  },
  coupon: { backToBasket: 'Voltar para o carrinho' },
  payment: { thanksLink: `${checkoutLink('pilo')}/` },
  basket: 'carrinho',
  emptyBasket: 'Carrinho vazio',
  removeProduct: 'Remover do carrinho',
  icons: {
    ...servicePictograms,
    ...primeMarks('pilo'),
    header: cart,
    header_empty: cart,
    CARTAO_PILO_MASTERCARD: brandCard('pilo'),
    CARTAO_PILO_VISA: brandCard('pilo'),
    PILO_MASTER_CARD: brandCard('pilo'),
    PILO_VISA_CARD: brandCard('pilo'),
  },
}
