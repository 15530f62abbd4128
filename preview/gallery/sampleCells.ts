/*
 * Sample records for product cells, each with a different set of optional fields: nearly
 * everything, no rating, sold out, and not yet launched. Prices and instalments are finished texts
 * that nothing here calculates, so they must be changed together: 10 instalments of 179,99 make
 * the bargain's 1.799,90.
 */
import type { ProductCellRecord } from '../../src/core/api'
import { tomorrowNight } from './tomorrowNight'

/** A product on offer with everything that a cell can show, such as a former price. */
export const bargain: ProductCellRecord = {
  prodId: '1290001',
  name: 'Smartphone Orvik Nova 12 128GB 4G Tela 6.6" Câmera 50MP - Azul',
  image: '/pictures/phone/2f6fd0.svg',
  badgeImage: '/pictures/tessik/2026/12/01/ivu10.png',
  discountBadgeText: '18%',
  price: 'R$ 1.799,90',
  priceFrom: 'R$ 2.199,00',
  priceHeadline: { type: 'PRICE_FROM', title: 'R$ 2.199,00' },
  installment: '10x de R$ 179,99 sem juros',
  rating: 4.5,
  numReviews: 1284,
  stock: 'true',
  sku: { diff: 'Azul' },
  prime: { rpPrime: true },
  stamps: { freeshipping: true, 'sl-ovranaindica': true, 'sl-tekamarindica': true },
  conditions: ['NEW'],
  pickupStoreIncluded: true,
  bestPaymentOption: { name: 'BPAY', cashback: { value: 35.99, rate: 2 } },
}

/**
 * Leaves out the rating, the number of reviews and the former price, but keeps a discount badge,
 * so the badge appears without a price to compare. It is also the sample with two conditions.
 */
export const unrated: ProductCellRecord = {
  prodId: '1290002',
  name: 'Cafeteira Elétrica Moka 15 Xícaras',
  image: '/pictures/coffee/c62828.svg',
  discountBadgeText: '3%',
  price: 'R$ 189,90',
  installment: '3x de R$ 63,30 sem juros',
  stock: 'true',
  conditions: ['USED', 'NEW'],
  bestPaymentOption: { name: 'BOLETO', discount: { rate: '10' } },
}

/**
 * Stock is a text, and 'false' is truthy in JavaScript, so whatever reads it has to compare the
 * text. There is no badge and no payment option here.
 */
export const soldOut: ProductCellRecord = {
  prodId: '1290003',
  name: 'Livro Receitas de Família: Doces e Bolos do Interior',
  image: '/pictures/book/f2c14e.svg',
  price: 'R$ 54,90',
  installment: '2x de R$ 27,45 sem juros',
  rating: 3.8,
  numReviews: 27,
  stock: 'false',
  isHardCover: true,
}

/**
 * The launch date is so distant that the product remains unlaunched whenever the gallery is
 * opened. The final date is worked out when this module loads, so it doesn't go stale in the same
 * way as a written date.
 */
export const coming: ProductCellRecord = {
  prodId: '1290004',
  name: 'Console Vortek One 1TB com Controle sem Fio',
  image: '/pictures/gamepad/2b2d33.svg',
  discountBadgeText: '8%',
  price: 'R$ 3.999,00',
  priceHeadline: { type: 'OFFER_QUANTITY', title: '4 ofertas a partir de' },
  installment: '12x de R$ 333,25 sem juros',
  rating: 5,
  numReviews: 3,
  stock: 'true',
  launchingAt: '2099-03-01T00:00:00-03:00',
  finalDate: tomorrowNight(),
  isInternationalProduct: true,
  bestPaymentOption: { name: 'CARTAO_VISA', discount: { rate: '5' } },
}
