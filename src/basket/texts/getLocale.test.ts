import { brandKeys } from '../../core/brand'
import { CartHeaderIcon, ExtendedWarrantyIcon, VisaCardIcon } from './drawings'
import { getLocale, getLocaleService, initializeLocaleService, LocaleService } from './getLocale'

const inBrand = (brand?: string) => new LocaleService(brand).getLocale()

test.each([
  ['pilo', { EXPRESS: 'Pra já', EXPRESSPRIME: 'Dorer pra já', CONVENTIONAL: 'Convencional' }],
  ['teka', { EXPRESS: 'Receber', PICK_UP_IN_STORE: 'Retire perto de você', FAST: 'Rápida' }],
  ['vrun', { EXPRESS: 'Expressa', KELM: 'Pegue na loja' }],
  ['ovra', { EXPRESS: 'a jato', CONVENTIONALPRIME: 'prime' }],
])('%s names the ways to deliver, its own words before the common ones', (brand, names) => {
  expect(inBrand(brand).freight.optionsId).toMatchObject(names)
})

test('what a brand lacks stays as the others have it, and what it alone has is added', () => {
  const { coupon, basketSelection, conditionsTag } = inBrand('ovra')
  expect(coupon.name).toBe('cupom aplicado')
  expect(coupon.showCoupons).toBe('ver cupons')
  expect(Object.keys(basketSelection.warnings)).toEqual(['outOfStock', 'OUT_OF_STOCK'])
  expect(conditionsTag).toBeUndefined()
  expect(inBrand('vrun').conditionsTag?.REWRAPPED).toBe('REEMBALADO')
})

test('a drawing takes the place of another', () => {
  expect(inBrand('teka').icons.header_empty).toBe(CartHeaderIcon)
  expect(inBrand('vrun').icons.garantia_estendida).toBe(ExtendedWarrantyIcon)
  expect(brandKeys.map((brand) => inBrand(brand).icons.CARTAO_VISA === VisaCardIcon)).not.toContain(false)
})

test.each([undefined, 'outra', 'toString'])('an unknown brand (%s) gets the common texts', (brand) => {
  expect(inBrand(brand)).toMatchObject({ basket: 'Sacola', emptyBasket: 'Cesta vazia' })
  expect(inBrand(brand)).not.toHaveProperty('brand')
})

test('the brand that started last speaks', () => {
  initializeLocaleService('teka')
  const service = initializeLocaleService('pilo')
  expect(getLocaleService()).toBe(service)
  expect(getLocale()).toMatchObject({ basket: 'carrinho', freightMessagePrefix: 'em ' })
})
