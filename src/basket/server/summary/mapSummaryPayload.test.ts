/*
 * Checks the mapping from the back end's figures to the summary's texts, one payment method at a
 * time, and then with no figures at all.
 */
import type { BasketConfig } from '../../config/BasketConfig'
import { mapSummaryPayload } from './mapSummaryPayload'
import type { BffPreview } from './summaryPayload'

/**
 * The first card matches by brandCard; the other card's id is built from brand, so "teka" becomes
 * CARTAO_TEKA_MASTERCARD.
 */
const config: BasketConfig = { brand: 'teka', brandCard: 'CARTAO_TEKA_VISA', brandName: 'Tekamar' }

// A cashback of 0 still gets its text, while a missing discount gives an empty one. The unknown
// method has a total, to show that a price alone doesn't earn it a title.
test.each<[name: string, BffPreview, title: string, info: string]>([
  ['a bank slip', { paymentOptionId: 'BOLETO', discountPercentage: 7.5 }, 'no boleto', '7.5% de desconto'],
  ['a bank slip at full price', { paymentOptionId: 'BOLETO' }, 'no boleto', ''],
  ['the wallet', { paymentOptionId: 'WALLET', cashback: 0 }, 'na Ivu', 'ganhe de volta R$ 0,00'],
  [
    "the brand's card",
    { paymentOptionId: 'CARTAO_TEKA_VISA', bestInstallment: 10, discountPercentage: 3 },
    'no cartão Tekamar em 10x',
    '3% de desconto',
  ],
  [
    "the brand's other card",
    { paymentOptionId: 'CARTAO_TEKA_MASTERCARD', bestInstallment: 2 },
    'no cartão Tekamar em 2x',
    '',
  ],
  ['that card without instalments', { paymentOptionId: 'CARTAO_TEKA_VISA' }, '', ''],
  ['an unknown payment method', { paymentOptionId: 'CHEQUE', total: 5 }, '', ''],
])('the price with %s', (_name, preview, title, additionalInfo) => {
  // The match is partial, so the value and the id of the preview aren't checked here.
  const [told] = mapSummaryPayload({ previews: [preview] }, config).previews
  expect(told).toMatchObject({ title, additionalInfo })
})

test('a payload without figures counts as nothing to pay, with a button to go on', () => {
  expect(mapSummaryPayload({}, {})).toMatchObject({
    ...{ totalWithInstallment: 0, minimumCartValue: 0, productsQuantity: 0, action: {} },
    ...{ shouldShowCoupon: false, shouldShowFreight: false, shouldDisplayTotalWithoutInstallment: false },
  })
})
