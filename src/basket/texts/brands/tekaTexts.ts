/*
 * Lists the texts and icons in which teka differs from the common ones, on top of tables shared
 * with other brands.
 */
import { checkoutLink } from '../../config/brandConstants'
import type { BrandTexts } from '../BasketTexts'
import { brandCard, CartHeaderIcon, FurnitureAssemblyIcon, primeMarks, servicePictograms } from '../drawings'
import { subscriptionTexts } from './subscriptionTexts'

/**
 * The wording for going back to the cart stands both at the top level and under `coupon`, so a
 * change has to reach both. `instalacao_furniture` ignores a size passed to it and stays 20 by 20,
 * unlike the icons made by `drawing`.
 */
export const tekaTexts: BrandTexts = {
  ...subscriptionTexts,
  brand: 'teka',
  freightMessagePrefix: ' ',
  freight: {
    optionsId: {
      EXPRESS: 'Receber',
      KELM: 'Retire perto de você',
      PICK_UP_IN_STORE: 'Retire perto de você',
    },
    pickUpInStore: 'Retire perto de você hoje',
  },
  payment: { thanksLink: `${checkoutLink('teka')}/` },
  pickUpInStoreConflict: { boldText: 'Retire perto de você hoje' },
  basket: 'carrinho',
  emptyBasket: 'Carrinho vazio',
  removeProduct: 'Remover do carrinho',
  backToBasket: 'Voltar para o carrinho',
  coupon: { backToBasket: 'Voltar para o carrinho' },
  icons: {
    ...servicePictograms,
    ...primeMarks('teka'),
    instalacao_furniture: FurnitureAssemblyIcon,
    header: CartHeaderIcon,
    header_empty: CartHeaderIcon,
    CARTAO_TEKA_MASTERCARD: brandCard('teka'),
    CARTAO_TEKA_VISA: brandCard('teka'),
    CARTAO_TEKA_AURA: brandCard('teka'),
    TEKA_MASTER_CARD: brandCard('teka'),
    TEKA_VISA_CARD: brandCard('teka'),
  },
}
