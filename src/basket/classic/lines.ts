import { createFreightTimeMessage } from '../delivery_time/classicMessages'
import type { BasketState } from '../store/basketStore'
import { getFreightOptions, getSelectedOrDefaultFreightOption } from '../store/freightSelectors'
import type { CartLine, CartLineProduct, FreightOption } from '../store/records'
import { LINE_WARNING_FILTERS } from './lineWarnings'
import { getQuantityOptions } from './quantityOptions'

/** The cart's lines as the basket draws them. */
export const extractLinesFromState = (state: BasketState) =>
  (state.basketDomain.cart.data?.lines ?? []).map((line) => extractLine(state, line))

function extractLine(state: BasketState, line: CartLine) {
  const { product = {}, pricing = {}, condition = '' } = line
  const { brandName = '', enableGiftProduct } = state.config
  const warnings = state.freightDomain.selectedFreight.data?.warnings ?? []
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
    originalPrice: pricing.from ?? 0,
    salesPrice: pricing.to ?? 0,
    quantityOptions: getQuantityOptions(line.maxQuantity),
    services: (line.services ?? []).map(({ id, productSku = '', optionId = '', salesPrice = 0 }) => ({
      id,
      productSku,
      optionId,
      price: salesPrice,
    })),
    condition: condition === 'NEW' && line.crossborder ? 'INTERNATIONAL' : condition,
    isPrime: isPrimeAvailable(getFreightOptions(state)),
    isScheduled: isFreightScheduled(getSelectedOrDefaultFreightOption(state)),
    freightTimeMessage: getLineFreightTimeMessage(state, line),
    warnings: LINE_WARNING_FILTERS.filter(({ filterFunction }) => filterFunction(line, warnings)).map(
      ({ code }) => code,
    ),
    isPresale: isLinePresale(state, line),
    productDiffs: productDiffsOf(product),
    isGiftProduct: Boolean(line.additionalInfo?.giftTag && enableGiftProduct),
  }
}

export const getLineFreightTimeMessage = (state: BasketState, { id }: CartLine) =>
  createFreightTimeMessage(state, { component: 'LINE', payload: { lineId: id } })

export const isPrimeAvailable = (options: FreightOption[]) => options.some(({ id }) => id.includes('PRIME'))

/** Nothing where there is no option. */
export const isFreightScheduled = ({ id }: Partial<FreightOption>) =>
  id === undefined ? null : id === 'SCHEDULED' || id === 'SCHEDULEDPRIME'

export const isLinePresale = ({ config }: BasketState, { product }: CartLine) =>
  Boolean(config.enablePresale && product?.preSale)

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
