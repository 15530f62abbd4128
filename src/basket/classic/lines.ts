import { createFreightTimeMessage } from '../delivery_time/classicMessages'
import { cartLinesOf } from '../store/basketStatus'
import type { BasketState } from '../store/basketStore'
import { getFreightOptions } from '../store/freightSelectors'
import type { CartLine, CartLineProduct } from '../store/records'
import { getQuantityOptions } from '../views/lines/quantityOptions'
import { warningsOf } from './lineWarnings'

/** The cart's lines as the basket draws them. */
export const extractLinesFromState = (state: BasketState) =>
  cartLinesOf(state).map((line) => extractLine(state, line))

function extractLine(state: BasketState, line: CartLine) {
  const { product = {}, pricing = {}, condition = '' } = line
  const { brandName = '', enableGiftProduct } = state.config
  const isSentByGroup = product.store?.subscriptions?.includes('qarvEntregas')
  return {
    lineId: line.id,
    productId: line.productId ?? '',
    productSku: line.productSku ?? '',
    quantity: line.quantity ?? 0,
    productName: product.name ?? '',
    productType: product.productType ?? '',
    image: product.image ?? '',
    sellerName: product.store?.name ?? brandName,
    deliveredBy: isSentByGroup ? brandName : null,
    originalPrice: pricing.from,
    salesPrice: pricing.to,
    quantityOptions: getQuantityOptions(line.maxQuantity),
    services: (line.services ?? []).map(({ id = '', productSku = '', optionId = '', salesPrice }) => ({
      id,
      productSku,
      optionId,
      price: salesPrice,
    })),
    condition: condition === 'NEW' && line.crossborder ? 'INTERNATIONAL' : condition,
    isPrime: getFreightOptions(state).some(({ id }) => id.includes('PRIME')),
    freightTimeMessage: createFreightTimeMessage(state, { component: 'LINE', payload: { lineId: line.id } }),
    warnings: warningsOf(line, state.freightDomain.selectedFreight.data?.warnings),
    isPresale: Boolean(state.config.enablePresale && product.preSale),
    productDiffs: productDiffsOf(product),
    isGiftProduct: Boolean(line.additionalInfo?.giftTag && enableGiftProduct),
  }
}

const shownDiffs = new Map([
  ['tamanho', 'tam'],
  ['cor', 'cor'],
  ['voltagem', 'voltagem'],
])
/** The chosen colour, size and voltage, in this order. */
function productDiffsOf({ diffs = [] }: CartLineProduct) {
  return diffs
    .flatMap(({ type = '', value }) => {
      const shown = shownDiffs.get(type.toLowerCase())
      return shown && value ? [{ type: shown, value }] : []
    })
    .toSorted((one, other) => one.type.localeCompare(other.type))
}
