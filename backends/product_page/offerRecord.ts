/*
 * Turns a catalogue offer, whose amounts are in cents, into the record that the product page
 * reads. offerRecord derives the discount and labels, paymentOptions shapes what paymentsOf
 * returns for each method, and planRecord does the same for a single plan. Discount rates are
 * worked out in cents, before prices are divided. Fields that do not apply are undefined and so
 * disappear from the JSON.
 */
import type { Offer } from '../catalogue/offers'
import { backOf, paymentsOf, type Payment, type Plan } from '../catalogue/payments'
import type { Product } from '../catalogue/products'
import { ownSeller, scoreOf, type Seller } from '../catalogue/sellers'

const reais = (cents: number) => cents / 100
/**
 * Inclusive: a stock of 5 gives a warning, 6 does not.
 */
const fewLeft = 5

/** Descriptions of used pieces, by the last digit of the offer's SKU. */
const wear = ['Marcas leves de uso', 'Como novo, na caixa original', 'Pequenos riscos na parte de trás']

/** An offer in the product page's format: money in reais, and each payment method with its plans. */
export function offerRecord(product: Product, offer: Offer) {
  // Without an earlier price the list price equals the sales price, and the discount is 0.
  const { id, variation, seller, condition, cents, centsBefore = cents } = offer
  const isPartner = seller.id !== ownSeller.id
  // The rounded rate also decides the event stamp: 7040 instead of 10000 is 29.6, which becomes 30
  // and earns it.
  const off = Math.round((1 - cents / centsBefore) * 100)
  return {
    id,
    salesPrice: reais(cents),
    listPrice: reais(centsBefore),
    discount: { rate: off },
    condition,
    currency: product.condition === 'INTERNATIONAL' ? 'USD' : 'BRL',
    stockWarning: variation.stock <= fewLeft ? variation.stock : undefined,
    qarvEntregas: isPartner && product.subscription ? 1 : undefined,
    pricingId: `preco-${id}`,
    description: condition === 'USED' ? wear[Number(variation.sku) % wear.length] : undefined,
    paymentOptions: paymentOptions(cents, product),
    stamps: { freight: product.subscription ? ['RP_PRIME'] : [], event: off >= 30 ? ['aniversario'] : [] },
    _links: { sku: { id: variation.sku } },
    _embedded: { seller: sellerRecord(seller) },
  }
}

/** The app knows the group's own shop by a fixed name. */
const sellerRecord = ({ id, name }: Seller) => ({
  id,
  name: id === ownSeller.id ? 'QARV' : name,
  rating: { score: scoreOf(id) },
})

function paymentOptions(cents: number, product: Product) {
  const payments = paymentsOf(cents, product)
  // The method's own amount is renamed to price because the plans still need the outer cents, the
  // offer's price, as the base of their discounts. Zero rates and empty plans are left out.
  const option = ({ off, cents: price, plans, back }: Payment) => ({
    price: reais(price),
    discount: off ? { rate: off } : undefined,
    cashback: back ? { rate: back, value: backOf(price, back) } : undefined,
    installments: plans.length ? plans.map((plan) => planRecord(plan, cents, back)) : undefined,
  })
  // The four brand cards share this one object, so a change to one would show in all.
  const brandCard = option(payments.brandCard)
  return {
    CARTAO_VISA: option(payments.card),
    CARTAO_OVRA_MASTERCARD: brandCard,
    CARTAO_TEKA_VISA: brandCard,
    CARTAO_PILO_MASTERCARD: brandCard,
    CARTAO_VRUN_VISA: brandCard,
    CARTAO_PRE_APROVADO: option(payments.approvedCard),
    BOLETO: option(payments.slip),
    PIX: option(payments.pix),
    BPAY: option(payments.wallet),
  }
}

/** A plan in reais, with its discount. */
export function planRecord(
  { quantity, instalment, total, monthly, yearly }: Plan,
  cents: number,
  back: number,
) {
  // Compares the plan's total with the offer's price: 9500 for 10000 gives 5. With interest, 11000
  // gives -10, and the discount is left out.
  const rate = Math.round((1 - total / cents) * 100)
  return {
    quantity,
    value: reais(instalment),
    total: reais(total),
    interestRate: monthly,
    annualCET: yearly,
    discount: rate > 0 ? { rate } : undefined,
    cashback: back ? { rate: back, value: backOf(total, back) } : undefined,
  }
}
