/*
 * Describes each basket line for the screen, with its price, tags, services and arrival. The
 * delivery option is found once for the whole basket, and the nested show looks up each line's
 * arrival in it.
 */
import { pictureOf } from '../catalogue/cells'
import { basketLines, isSoldOut, type BasketLine } from './basketLines'
import { deliveryOf } from './delivery'
import { launchOf } from './launch'
import type { Visit } from './session'

/**
 * Doesn't round, so it relies on whole cents: 2 pieces at 1995 give 39.9.
 */
const reais = (cents: number) => cents / 100

export function productListComponent(visit: Visit) {
  const lines = basketLines(visit.world, visit.session.cartId)
  // Kept outside show because it works out the totals of the whole basket, which would otherwise
  // happen again for each line.
  const delivery = deliveryOf(visit)
  return { rel: 'product-list', behaviour: 'VISIBLE', payload: lines.map(show) }

  function show(line: BasketLine) {
    const { id, sku, storeId, sellerStoreId, product, variation, quantity, cents, centsBefore, services } =
      line
    const { size, voltage } = variation ?? {}
    const launch = launchOf(line, visit.world)
    const isDigital = product.department.id === 'digitais'
    // Matches the store as well as the sku, since one sku may be in the basket from two stores
    // with different arrivals.
    const arrival = delivery?.products.find((one) => one.sku === sku && one.storeId === storeId)?.eta
    // Values only need to be truthy for their key to become a tag: PRESALE holds a launch date and
    // PICK_UP_IN_STORE a store id, and undefined leaves the tag out.
    const tags = {
      PRIME: product.subscription,
      PRESALE: launch,
      VIRTUAL: isDigital,
      PICK_UP_IN_STORE: sellerStoreId,
      SCHEDULED: delivery?.id.startsWith('SCHEDULED'),
    }
    // Being sold out takes precedence over having services. Both prices of such a line are 0,
    // because they are multiplied by its quantity.
    return {
      rel: 'product',
      id,
      behaviour: isSoldOut(line) ? 'OUT_OF_STOCK' : services.length ? 'WITH_SERVICES' : 'VISIBLE',
      payload: {
        id,
        sku,
        storeId: storeId ?? product.seller.id,
        productId: product.id,
        name: product.name,
        image: pictureOf(product, visit.origin),
        tags: Object.keys(tags).filter((tag) => tags[tag as keyof typeof tags]),
        actions: ['REMOVE_PRODUCT', ...(visit.session.customerId ? ['FAVORITE_PRODUCT'] : [])],
        productDiffs: [
          { type: 'Cor', value: product.colour },
          { type: 'Tamanho', value: size },
          { type: 'Voltagem', value: voltage },
        ].filter(({ value }) => value),
        condition: product.condition === 'INTERNATIONAL' ? product.condition : line.condition,
        productDeepLink: `${visit.brand}://produto/${product.id}`,
        pricing: { from: reais(quantity * centsBefore), to: reais(quantity * cents) },
        quantity,
        maxQuantity: line.maxQuantity,
        availableServices: services.map(({ cents: price, ...service }) => ({
          ...service,
          price: reais(price),
        })),
        delivery: arrival && {
          deliveryText: launch ? `${arrival.text} após ${launch}` : arrival.text,
          tags: launch ? ['PRESALE'] : [],
          launchingAt: launch,
          businessDaysToDelivery: arrival.businessDays,
          hoursToDelivery: arrival.hours,
        },
      },
    }
  }
}
