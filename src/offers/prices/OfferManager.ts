import type { OfferRecord } from './offerRecord'
import { byPrice, paymentOption, type PaymentCodes, type PaymentName } from './paymentOptions'
import { cardView, cheapestOptions, type PriceView } from './priceViews'

type Parts = { offer?: Partial<OfferRecord>; configuration?: PaymentCodes }

/** An offer's prices, one for each way to pay. */
export class OfferManager {
  readonly offer
  readonly configuration

  constructor({ offer = {}, configuration = {} }: Parts) {
    this.offer = offer
    this.configuration = configuration
  }

  selectOptions(views: readonly PriceView[]) {
    return cheapestOptions(views)
  }

  sortPaymentsByPrice(): PriceView[] {
    return [this.getBoletoPrice(), this.getCreditCardPrice(), this.getSalesPrice()].sort(byPrice)
  }

  getSalesPrice(): PriceView {
    return { type: 'SALES', price: this.offer.salesPrice, discountRate: this.offer.discount?.rate }
  }

  getListPrice(): PriceView {
    return { type: 'LIST', price: this.offer.listPrice }
  }

  getBoletoPrice(): PriceView {
    const { price, discount } = this.option('BOLETO')
    return { type: 'BOLETO', price, discountRate: discount?.rate, display: 'no boleto' }
  }

  getCreditCardPrice() {
    return cardView('CARD', this.option('regularCard'), 'em 1x no cartão')
  }

  hasBrandCard() {
    return Boolean(this.option('brandCard').installments?.length)
  }

  /** The brand card's price; that of the pre-approved card for a customer who is offered one and saves by it. */
  getBrandCardPrice(financeStatus?: string) {
    const approved = this.getApprovedCardPrice()
    const preApproved = this.getPreApprovedCardPrice()
    const isCheaper = (preApproved.price ?? Infinity) < (approved.price ?? 0)
    return financeStatus === 'preApproved' && isCheaper ? preApproved : approved
  }

  getApprovedCardPrice() {
    return cardView('APPROVED_CARD', this.option('brandCard'))
  }

  getPreApprovedCardPrice() {
    return cardView('PREAPPROVED_CARD', this.option('CARTAO_PRE_APROVADO'))
  }

  private option(name: PaymentName) {
    return paymentOption(this.offer, this.configuration, name)
  }
}
