/*
 * Checks the words, colours and icons that the tables of both kinds of strip give, without drawing
 * anything. Each table of cases runs a type against a full product and a bare one, so that both
 * the filled texts and their fallbacks are covered.
 */
import type { DealCell } from './DealItem'
import { featuredOffer } from './featuredOffer'
import { wowFooter, wowHeader } from './wowOffer'

/**
 * listPrice comes without "R$" and priceFrom with it, so the cases show that both end up with it
 * exactly once.
 */
const cell: DealCell = {
  prodId: '1',
  name: 'Fone Sonary',
  price: 'R$ 100,00',
  listPrice: '150,00',
  priceFrom: 'R$ 140,00',
  installment: '10x de R$ 10,00 sem juros',
  discount: { rate: 33 },
  cashback: { rate: 5, rateString: '(5%)', valueString: 'R$ 5,00 de volta' },
}
/**
 * Has no prices, discount or cashback, so texts made from those values come out undefined.
 */
const bare: DealCell = { prodId: '1', name: 'Fone Sonary' }

// The third 'Cashback' column shows the order of choice: "volta" is ignored for the full product
// and used for the bare one. 'toString' checks that an unlisted type isn't mistaken for an
// inherited member.
test.each([
  ['Boleto', '10% no boleto', cell, '#40CD28', 'icon-bank-slip', '10% no boleto'],
  ['Cashback', undefined, cell, '#123456', 'icon-ivu', '5% de cashback'],
  ['Cashback', 'volta', bare, '#123456', 'icon-ivu', 'volta'],
  ['Preço De-Por', undefined, cell, '#5dc338', undefined, 'De R$ 150,00 POR R$ 100,00'],
  ['Preço De-Por', undefined, bare, '#5dc338', undefined, 'oferta do dia'],
  ['cartão ovrana', undefined, cell, '#a3000e', 'icon-brand-card', '33% de desconto'],
  ['Frete Grátis', 'outro', cell, '#fabe0a', 'icon-truck', 'frete grátis'],
  ['toString', undefined, cell, '#5dc338', undefined, 'oferta do dia'],
])('the strip over "%s" with the text %p', (type, given, product, colour, icon, text) => {
  // One colour replaces the built-in one, the other is empty and must not.
  const component = { headerBackgroundIvu: '#123456', headerBackgroundFreeShipping: '' }
  expect(featuredOffer(type, given, product, component)).toEqual({ colour, icon, text })
})

// Cutting two characters from 'à vista' leaves 'vista', a text without a space, which must come
// out whole as the instalments.
test.each([
  ['ivu', cell, '5% DE CASHBACK COM', ['R$ 5,00 de volta', '(5%)']],
  ['ivu', bare, 'Oferta WOW', undefined],
  ['Preço De-Por', cell, 'De R$ 150,00 POR R$ 100,00', ['De R$ 140,00 POR R$ 100,00', undefined]],
  ['cartão tekamar', cell, 'R$ 100,00 EM 10x SÓ NO CARTÃO TEK ', ['10x no cartão TEK ', undefined]],
  [
    'Cartão',
    { ...cell, installment: 'à vista'.slice(2) },
    'R$ 100,00 EM vista NO CARTÃO',
    ['vista NO CARTÃO', undefined],
  ],
  ['Boleto', cell, 'R$ 100,00 NO BOLETO', ['R$ 100,00 NO BOLETO', undefined]],
  ['Esgotado', bare, 'EM BREVE UMA NOVA OFERTA', undefined],
  ['Só hoje', bare, 'Só hoje', undefined],
])('header and footer of "%s"', (type, product, header, footer) => {
  expect(wowHeader(type, product).text).toBe(header)
  const line = wowFooter(type, product)
  // A missing footer stays undefined through the && and is compared as such; otherwise both texts
  // are compared as a pair.
  expect(line && [line.text, line.more]).toEqual(footer)
})

test('a header without its text has no icon either', () => {
  expect(wowHeader('ivu', bare).icon).toBeUndefined()
})
