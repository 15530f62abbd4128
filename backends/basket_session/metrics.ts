/*
 * Describes the session's cart for analytics, with one entry for each line whose product is known.
 * The cart counts as eligible for pick-up as soon as a single line has a store, even if the others
 * have none.
 */
import { categoriesOf } from '../catalogue/categories'
import { ownSeller } from '../catalogue/sellers'
import { basketLines, type BasketLine } from './basketLines'
import type { Visit } from './session'

/** The cart as analytics read it. */
export function metricsComponent({ world, session }: Visit) {
  const lines = basketLines(world, session.cartId)
  const isInStore = lines.some(({ sellerStoreId }) => sellerStoreId)
  return {
    rel: 'metrics',
    payload: { cart: { id: session.cartId, pickUpInStore: { eligible: isInStore }, lines: lines.map(show) } },
  }
}

/**
 * Multiplies in cents before dividing, so 3 pieces at 1999 give 59.97. INTERNATIONAL is sent as
 * condition NEW with crossborder true, and REWRAPPED as REPACKAGED; other conditions pass
 * unchanged.
 */
function show({ id, sku, product, quantity, cents, services }: BasketLine) {
  const { seller, condition } = product
  // Decides both the type and whether seller details are sent, which are left undefined for the
  // own seller.
  const isOwn = seller.id === ownSeller.id
  return {
    id,
    productId: product.id,
    productSku: sku,
    quantity,
    unitSalesPrice: cents / 100,
    salesPrice: (quantity * cents) / 100,
    type: isOwn ? 'QARV' : 'MARKETPLACE',
    condition: condition === 'REWRAPPED' ? 'REPACKAGED' : condition === 'INTERNATIONAL' ? 'NEW' : condition,
    crossborder: condition === 'INTERNATIONAL',
    services: services.filter(({ selected }) => selected).map(({ id: service }) => ({ id: service })),
    additionalInfo: {
      breadcrumb: categoriesOf(product)
        .map((category) => `${category.id}:${category.name}`)
        .join('|'),
      buyboxToken: 'smart-buybox',
    },
    product: {
      name: product.name,
      prime: product.subscription,
      supplier: product.maker,
      department: product.department.id,
      line: product.kind.id,
      subClass: product.line,
      store: isOwn
        ? undefined
        : { id: seller.id, name: seller.name, subscriptions: product.subscription ? ['qarvEntregas'] : [] },
    },
  }
}
