import type { BasketLineView } from '../../src/basket/views/lines/BasketLineView'

/** A product with a former price, and with services. */
export const phone: BasketLineView = {
  lineId: 'l1',
  productId: '1290001',
  productSku: '129000101',
  productName: 'Smartphone Orvik Nova 12 128GB 4G Tela 6.6" Câmera 50MP - Azul',
  productType: 'PHYSICAL',
  image: '/pictures/phone/2f6fd0.svg',
  sellerName: 'Casa Aurora',
  deliveredBy: null,
  originalPrice: 2199,
  salesPrice: 1799.9,
  quantity: 1,
  quantityOptions: [
    { quantity: 0, quantityMessage: 'remover' },
    { quantity: 1, quantityMessage: '1 unidade' },
    { quantity: 2, quantityMessage: '2 unidades' },
    { quantity: 3, quantityMessage: '3 unidades' },
  ],
  services: [
    { id: 'GARANTIA_ESTENDIDA', productSku: '129000101', optionId: '2_ANOS', price: 259.9 },
    { id: 'ROUBO_FURTO', productSku: '129000101', optionId: '1_ANO', price: 189.9 },
    { id: 'MONTAGEM', productSku: '129000101', optionId: 'DEFAULT', price: 10 },
  ],
  condition: 'NEW',
  isPrime: false,
  freightTimeMessage: 'até 3 dias úteis',
  warnings: [],
  isPresale: false,
  productDiffs: [
    { type: 'cor', value: 'Azul' },
    { type: 'voltagem', value: 'Bivolt' },
  ],
  isGiftProduct: false,
}

/** A product on presale, with delivery for subscribers. */
export const coffee: BasketLineView = {
  ...phone,
  lineId: 'l2',
  productName: 'Cafeteira Elétrica Moka 15 Xícaras com Jarra de Vidro',
  image: '/pictures/coffee/c62828.svg',
  originalPrice: 189.9,
  salesPrice: 189.9,
  quantity: 2,
  services: [],
  condition: 'USED',
  isPrime: true,
  isPresale: true,
  deliveredBy: 'Pilostra',
  productDiffs: [],
}
