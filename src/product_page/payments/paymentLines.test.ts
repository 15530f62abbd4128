/*
 * Checks the exact sentences of `paymentLines` and `cashbackLines`, including which parts are bold
 * or green. `offerOf` builds an offer from a few named payment options, and `written` turns the
 * resulting pieces into one marked string, so that wording, order and styling are compared
 * together. The first group covers payment without the wallet, in and out of a promotion; the
 * second covers cards used through the wallet.
 */
import type { InstallmentPlan, OfferRecord, PaymentOption } from '../../offers'
import { productConfigurationOf } from '../config/productConfiguration'
import type { Words } from '../shared/Sentence'
import { promotionalPrices } from '../prices/promotionalPrices'
import { cashbackLines } from './cashbackLines'
import { paymentLines } from './paymentLines'

const pilo = productConfigurationOf('pilo')
/**
 * `paymentLines` gives no card texts while cashback is enabled, so the tests of those texts switch
 * it off.
 */
const withCards = { ...pilo, feature: { ...pilo.feature, cashback: 'false' } }

/**
 * The installment is rounded up to the cent: 1000 in 12 is 8333.33 cents, which becomes 83.34, the
 * amount expected in the wallet's tests. `more` is spread last, so it can replace any field.
 */
const plan = (quantity: number, total: number, more?: Partial<InstallmentPlan>): InstallmentPlan => ({
  quantity,
  total,
  value: Math.ceil((total * 100) / quantity) / 100,
  interestRate: 0,
  ...more,
})
/**
 * Fits both payment options and plans, as either can hold a discount.
 */
const off = (rate: number) => ({ discount: { rate } })
type Options = {
  boleto?: PaymentOption
  card?: PaymentOption
  brandCard?: PaymentOption
  approved?: PaymentOption
  wallet?: PaymentOption
  seller?: string
}
/**
 * Options that aren't given stay as undefined entries, so each offer also exercises absent payment
 * methods. The default seller isn't the store chain, whose offers get no slip text.
 */
const offerOf = ({ boleto, card, brandCard, approved, wallet, seller = '9' }: Options): OfferRecord => ({
  id: 'a',
  salesPrice: 1000,
  _embedded: { seller: { id: seller } },
  paymentOptions: {
    BOLETO: boleto,
    CARTAO_VISA: card,
    CARTAO_PILO_MASTERCARD: brandCard,
    CARTAO_PRE_APROVADO: approved,
    BPAY: wallet,
  },
})
/** The sentence as text, with bold parts in asterisks and green ones in angle brackets. */
const written = (words?: Words) =>
  words
    ?.map((piece) => {
      // Optional parts of a sentence may be undefined, false or empty, and leave no trace in the
      // result.
      if (!piece || typeof piece === 'string') return piece || ''
      // A styled piece that isn't strong is taken to be green.
      return piece.strong ? `*${piece.text}*` : `<${piece.text}>`
    })
    .join('')

/**
 * Saves 10% on the sales price of 1000.
 */
const slip = { price: 900, ...off(10) }
/**
 * The longest plan without interest has 10 installments. The one with 12 costs 1100 and must not
 * be told as free of interest.
 */
const plans = { installments: [plan(1, 1000), plan(10, 1000), plan(12, 1100, { interestRate: 2 })] }
/**
 * The discount holds for the single payment alone: 950 at once, 1000 in 10x.
 */
const reducedAtOnce = { installments: [plan(1, 950, off(5)), plan(10, 1000)] }
/**
 * Costs 900 both at once and in 24x, so one sentence can tell the plan together with the discount.
 */
const reducedThroughout = { installments: [plan(1, 900, off(10)), plan(24, 900, off(10))] }

describe('ways to pay', () => {
  // No promotional prices are passed, so the slip needs a discount to be told. The last case has
  // one, but its seller is the store chain.
  test.each([
    ['a slip that saves', { boleto: slip }, '*R$ 900,00* no boleto bancário <(10% de desconto)>'],
    ['no slip that saves nothing', { boleto: { price: 1000 } }, undefined],
    ['no slip of the store chain', { boleto: slip, seller: pilo.sellerPickupStore }, undefined],
  ])('%s', (_case, options, line) => {
    const { slip: told, card, brandCard } = paymentLines({ offer: offerOf(options), configuration: pilo })
    expect([written(told), card, brandCard]).toEqual([line, undefined, undefined])
  })

  // Each row holds the card's option, the query's `hl` and the expected text. Outside a promotion,
  // only a discounted single payment is told. In the last row the card's 950 beats the slip's 1000
  // and is the cheapest price, so it is dropped and the plans remain.
  test.each([
    ['nothing saved', plans, undefined, undefined],
    [
      'a discount at once',
      reducedAtOnce,
      undefined,
      '*R$ 950,00* em 1x no cartão de crédito <(5% de desconto)>',
    ],
    ['no plans', undefined, '1', undefined],
    ['a promotion cheapest by card', reducedAtOnce, '1', '*R$ 1.000,00* em até 10x de R$ 100,00 s/ juros'],
  ])('the credit card with %s', (_case, card, hl, line) => {
    const offer = offerOf({ card, boleto: { price: 1000 } })
    const promotional = promotionalPrices(offer, { hl }, withCards)
    expect(written(paymentLines({ offer, configuration: withCards, promotional }).card)).toBe(line)
  })

  test('in a promotion, the price that the price box shows is left out', () => {
    // The slip's 900 beats the card's 950. The slip is therefore left out, and the card keeps both
    // its price at once and its plans.
    const offer = offerOf({ card: reducedAtOnce, boleto: slip })
    const promotional = promotionalPrices(offer, { hl: '1' }, withCards)
    const lines = paymentLines({ offer, configuration: withCards, promotional })
    expect(lines.slip).toBeUndefined()
    expect(written(lines.card)).toBe(
      '*R$ 950,00* em 1x no cartão de crédito <(5% de desconto)> ou *R$ 1.000,00* em até 10x de R$ 100,00 s/ juros',
    )
  })

  // Unlike the credit card, the brand's card is told even when it saves nothing. After " ou " its
  // name isn't repeated.
  test.each([
    ['plans', plans, undefined, '*R$ 1.000,00* no cartão Pilostra em até 10x de R$ 100,00 s/ juros'],
    ['one plan', { installments: [plan(1, 1000)] }, undefined, '*R$ 1.000,00* no cartão Pilostra'],
    [
      'a discount in every plan',
      reducedThroughout,
      undefined,
      '*R$ 900,00* no cartão Pilostra em até 24x de R$ 37,50 s/ juros <(10% de desconto)>',
    ],
    [
      'a discount at once',
      reducedAtOnce,
      undefined,
      '*R$ 950,00* em 1x no cartão Pilostra <(5% de desconto)> ou *R$ 1.000,00* em até 10x de R$ 100,00 s/ juros',
    ],
    [
      'a cheaper pre-approved one',
      plans,
      'preApproved',
      '*R$ 900,00* no cartão Pilostra pré-aprovado em até 24x de R$ 37,50 s/ juros <(10% de desconto)>',
    ],
    ['nothing', undefined, undefined, undefined],
  ])('the brand’s card with %s', (_case, brandCard, finance, line) => {
    // The pre-approved card is in the offer in each case, but its lower price of 900 shows up just
    // where `finance` is "preApproved".
    const offer = offerOf({ brandCard, approved: reducedThroughout })
    expect(written(paymentLines({ offer, configuration: withCards, finance }).brandCard)).toBe(line)
  })
})

describe('through the wallet', () => {
  // Returns the credit card's text first and the brand card's second; the tests pick theirs by
  // index.
  const linesOf = (options: Options) => {
    const { creditCard, brandCard } = cashbackLines({ offer: offerOf(options), configuration: pilo })
    return [written(creditCard), written(brandCard)]
  }
  const back = { cashback: { rate: 2, value: 19 } }

  // The cashback sits on the plan of one installment in the first case and on the card's option in
  // the others, as `atOnce` and `inPlans` read different fields. A rate without a value adds no
  // words.
  test.each([
    [
      'a discount at once',
      { installments: [plan(1, 950, { ...off(5), ...back }), plan(10, 1000)] },
      '*R$ 950,00* em 1x no cartão de crédito <(5% de desconto)> com Ivu e receba R$ 19,00 <(2% de volta)>',
    ],
    [
      'the wallet’s longer plan',
      { ...plans, ...back },
      '*R$ 1.000,00* em até 12x de R$ 83,34 s/ juros no cartão de crédito com Ivu e receba R$ 19,00 <(2% de volta)>',
    ],
    [
      'a cashback without its value',
      { ...plans, cashback: { rate: 2 } },
      '*R$ 1.000,00* em até 12x de R$ 83,34 s/ juros no cartão de crédito com Ivu',
    ],
  ])('the credit card with %s', (_case, card, line) => {
    // The wallet's 12 interest-free installments outdo the card's 10, except in the first case,
    // where the discount leads to the single payment.
    expect(linesOf({ card, wallet: { installments: [plan(1, 1000), plan(12, 1000)] } })[0]).toBe(line)
  })

  // The wallet has no plans here, so the texts rest on the card's own. With a discount at once,
  // the plans aren't added after " ou ", unlike in `paymentLines`.
  test.each([
    [
      'plans',
      { ...plans, ...back },
      '*R$ 1.000,00* com Ivu em até 10x de R$ 100,00 s/ juros no cartão Pilostra e receba R$ 19,00 <(2% de volta)>',
    ],
    [
      'a discount in every plan',
      reducedThroughout,
      '*R$ 900,00* com Ivu em até 24x de R$ 37,50 s/ juros no cartão Pilostra <(10% de desconto)>',
    ],
    ['a discount at once', reducedAtOnce, '*R$ 950,00* em 1x com Ivu no cartão Pilostra <(5% de desconto)>'],
    [
      'one plan',
      { installments: [plan(1, 1000)], ...back },
      '*R$ 1.000,00* com Ivu no cartão Pilostra e receba R$ 19,00 <(2% de volta)>',
    ],
  ])('the brand’s card with %s', (_case, brandCard, line) => {
    expect(linesOf({ brandCard })[1]).toBe(line)
  })

  // The offer has no card option at all, so the price of 1000 is the value of the wallet's only
  // plan.
  test('the price comes from the wallet’s single payment when the card has none', () =>
    expect(linesOf({ wallet: { installments: [plan(1, 1000)] } })[0]).toBe(
      '*R$ 1.000,00* em 1x no cartão de crédito com Ivu',
    ))

  test('payment methods that aren’t accepted have no text', () =>
    expect(linesOf({})).toEqual([undefined, undefined]))
})
