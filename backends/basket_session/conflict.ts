/*
 * Builds a modal for baskets whose lines don't all come from the same place. Each choice keeps one
 * group of lines and lists the ids of the others, which the RESOLVE_CONFLICT action takes back to
 * remove them.
 */
import { pictureOf } from '../catalogue/cells'
import { storeChain } from '../catalogue/sellers'
import { basketLines, type BasketLine } from './basketLines'
import type { Visit } from './session'

/** The choice that a customer must make when the basket mixes a store's products with others; empty otherwise. */
export function conflictComponents(visit: Visit) {
  const { world, session, origin } = visit
  const lines = basketLines(world, session.cartId)
  // An empty array adds nothing in flatMap, so lines without a store drop out, and the Set names
  // each store once.
  const stores = [...new Set(lines.flatMap(({ sellerStoreId }) => sellerStoreId ?? []))]
  // Lines from s1 and s1 are no conflict; s1 and undefined are, because undefined differs from
  // stores[0].
  if (!stores.length || lines.every(({ sellerStoreId }) => sellerStoreId === stores[0])) return []

  const keep = (isKept: (line: BasketLine) => boolean) => ({
    products: lines
      .filter(isKept)
      .map(({ product }) => ({ name: product.name, image: pictureOf(product, origin) })),
    productsToBeRemoved: lines
      .filter((line) => !isKept(line))
      .map(({ id }) => id)
      .join(','),
  })
  const sellerId = storeChain.id
  return [
    {
      rel: 'o2o-conflict-modal',
      behaviour: 'VISIBLE',
      payload: [
        { behaviour: 'ONLINE', payload: keep(({ sellerStoreId }) => !sellerStoreId) },
        ...stores.map((sellerStoreId) => ({
          id: sellerStoreId,
          behaviour: 'O2O',
          payload: {
            ...keep((line) => line.sellerStoreId === sellerStoreId),
            sellerId,
            sellerStoreId,
            storeUrl: `${origin}${world.path}/basket/store?${new URLSearchParams({ sellerId, sellerStoreId })}`,
          },
        })),
      ],
    },
  ]
}
