import { isForPickUp, type PricedLine } from './pricedLine'

const several = (places: unknown[]) => new Set(places).size > 1
const idsOf = (lines: PricedLine[]) => lines.map(({ id }) => id)

/** Why a cart can't be ordered: its products are picked up in several stores, or sent by several sellers. */
export function conflictsOf(lines: PricedLine[]) {
  const handedOver = lines.filter(isForPickUp)
  const sent = lines.filter(({ isSentFromStore }) => isSentFromStore)
  return [
    ...(several(handedOver.map(({ storeId, sellerStoreId }) => `${storeId} ${sellerStoreId}`))
      ? [
          {
            message: 'CART_DOES_NOT_SELL_TO_DIFFERENT_SELLERS_STOREID',
            pickUpInStoreLines: idsOf(handedOver),
          },
        ]
      : []),
    ...(several(sent.map(({ storeId }) => storeId))
      ? [{ message: 'CART_DOES_NOT_SELL_TO_DIFFERENT_SFS_SELLERID', shipFromStoreLines: idsOf(sent) }]
      : []),
  ]
}
