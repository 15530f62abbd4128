/*
 * Checks which texts and icons a brand ends up with once its own are merged over the common ones.
 * Most tests build a separate LocaleService for each lookup, so they neither read nor change the
 * selection that the module shares. The last test goes through that selection instead.
 */
import { brandKeys } from '../../core/brand'
import { CartHeaderIcon, ExtendedWarrantyIcon, VisaCardIcon } from './drawings'
import { getLocale, getLocaleService, initializeLocaleService, LocaleService } from './getLocale'

const inBrand = (brand?: string) => new LocaleService(brand).getLocale()

test.each([
  ['pilo', { EXPRESS: 'Pra já', EXPRESSPRIME: 'Dorer pra já', CONVENTIONAL: 'Convencional' }],
  ['teka', { EXPRESS: 'Receber', PICK_UP_IN_STORE: 'Retire perto de você', FAST: 'Rápida' }],
  ['vrun', { EXPRESS: 'Expressa', KELM: 'Pegue na loja' }],
  ['ovra', { EXPRESS: 'a jato', CONVENTIONALPRIME: 'prime' }],
])(
  '%s has names of its own for some delivery options, and the common ones for the others',
  (brand, names) => {
    expect(inBrand(brand).freight.optionsId).toMatchObject(names)
  },
)

test('the texts of a brand override the common ones, and add to them', () => {
  const { coupon, basketSelection, conditionsTag } = inBrand('ovra')
  expect(coupon.name).toBe('cupom aplicado')
  expect(coupon.showCoupons).toBe('ver cupons')
  // The nested objects are merged key by key, so both warnings remain; comparing the key list also
  // fixes their order.
  expect(Object.keys(basketSelection.warnings)).toEqual(['outOfStock', 'OUT_OF_STOCK'])
  expect(conditionsTag).toBeUndefined()
  expect(inBrand('vrun').conditionsTag?.REWRAPPED).toBe('REEMBALADO')
})

test('an icon of a brand replaces the common one', () => {
  expect(inBrand('teka').icons.header_empty).toBe(CartHeaderIcon)
  expect(inBrand('vrun').icons.garantia_estendida).toBe(ExtendedWarrantyIcon)
  expect(brandKeys.map((brand) => inBrand(brand).icons.CARTAO_VISA === VisaCardIcon)).not.toContain(false)
})

// 'toString' is a case because a plain lookup in an object would find the inherited method. The
// service compares the brand with the object's own keys.
test.each([undefined, 'outra', 'toString'])('an unknown brand (%s) gets the common texts', (brand) => {
  expect(inBrand(brand)).toMatchObject({ basket: 'Sacola', emptyBasket: 'Cesta vazia' })
  expect(inBrand(brand)).not.toHaveProperty('brand')
})

// toBe compares identity: the second call must replace the first service, not update it.
test('the brand that was selected last provides the texts', () => {
  initializeLocaleService('teka')
  const service = initializeLocaleService('pilo')
  expect(getLocaleService()).toBe(service)
  expect(getLocale()).toMatchObject({ basket: 'carrinho', freightMessagePrefix: 'em ' })
})
