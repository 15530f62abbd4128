import { productCell } from '../catalogue/cells'
import { daysToLaunch } from '../catalogue/traits'
import { skuRecord } from '../product_page/skuRecord'
import type { BackEndContext } from '../world'
import type { Cart } from './cart'
import { conflictsOf } from './conflictsOf'
import { suggestedCoupon } from './coupons'
import { isForPickUp, isVirtual, pricedLine, type PricedLine } from './pricedLine'
import { totalsOf } from './totals'

type Variables = BackEndContext['var']

/** The cart in its back end's format. */
export function cartRecord(cart: Cart, { world, origin }: Variables) {
  const lines = cart.lines.map(pricedLine)
  const { products, minimum, missing } = totalsOf(cart, {}, world)
  const inStores = lines.filter(isForPickUp)
  const suggested = suggestedCoupon(products)
  return {
    id: cart.id,
    coupon: cart.coupon,
    lines: lines.map((line) => lineRecord(line, { world, origin })),
    total: products / 100,
    storeProperties: { minimumValue: minimum / 100, missingValue: missing / 100 },
    pickUpInStore: {
      eligible: lines.length > 0 && inStores.length === lines.length,
      sellerId: inStores[0]?.storeId,
    },
    constraints: conflictsOf(lines),
    suggestedCoupons: suggested && !cart.coupon ? { eligibleCoupon: { couponId: suggested.couponId } } : {},
  }
}

function lineRecord(line: PricedLine, { world, origin }: Variables) {
  const { product, variation, seller, sku, storeId, sellerStoreId, condition, cents, centsBefore } = line
  const details = product && variation && skuRecord(product, variation, world, origin)
  return {
    id: line.id,
    sku,
    productId: product?.id,
    productSku: sku,
    quantity: line.quantity,
    maxQuantity: line.maxQuantity,
    storeId,
    sellerStoreId,
    condition,
    crossborder: product?.condition === 'INTERNATIONAL',
    pricing: { from: (line.quantity * centsBefore) / 100, to: (line.quantity * cents) / 100 },
    services: line.services
      .filter(({ selected }) => selected)
      .map((service) => ({
        id: service.id,
        optionId: service.optionId,
        productSku: sku,
        salesPrice: service.cents / 100,
      })),
    additionalInfo: {
      SFS: line.isSentFromStore ? 'true' : undefined,
      giftTag: line.isGift ? 'Brinde' : undefined,
    },
    product: {
      ...(product && productCell(product, origin)),
      sku,
      sellerStoreId,
      price: cents / 100,
      productType: isVirtual(line) ? 'VIRTUAL' : 'PHYSICAL',
      store: { id: seller.id, name: seller.name },
      diffs: details?.diffs,
      preSale: Boolean(product && daysToLaunch(product)),
      launchingAt: (details?.launchingAt || undefined)?.slice(0, 10).split('-').toReversed().join('/'),
    },
  }
}
