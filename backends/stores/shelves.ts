import { pricedLine } from '../basket/pricedLine'
import { pictureOf } from '../catalogue/cells'
import { money } from '../catalogue/money'
import { isInStores } from '../catalogue/offers'
import { products, type Product } from '../catalogue/products'
import { plain } from '../catalogue/plain'
import { partOf } from '../partOf'
import { assortments } from './assortment'
import type { Neighbour } from './neighbours'
import { variationIn } from './stock'

type Asked = { content?: string; tag?: string; limit?: string; offset?: string }

/** A store that is closed for stocktaking and sells nothing today. */
const closedShelves = '609'
/** Best sellers stay in a store's list even while they are out of stock there. */
const isMissed = ({ sales }: Product) => sales > 8500

/**
 * A store's products for a search and a shelf, best sellers first. Without both, the first page begins with the
 * shelves.
 */
export function shelvesOf(store: Neighbour, { content = '', tag, ...part }: Asked, origin: string) {
  const { shelves, others } = assortments[store.kind] ?? { shelves: [], others: [] }
  if (store.id === closedShelves) return {}
  const wanted = plain(content).split(/\s+/)
  const kinds = shelves.find((shelf) => shelf.tag === tag)?.kinds ?? [
    ...shelves.flatMap((shelf) => shelf.kinds),
    ...others,
  ]
  const found = products
    .filter(({ kind, name }) => kinds.includes(kind.id) && wanted.every((word) => plain(name).includes(word)))
    .filter((product) => isInStores(product) && (variationIn(store.id, product) ?? isMissed(product)))
    .toSorted((one, other) => other.sales - one.sales)
  const shown = (some: Product[]) => some.map((product) => storeProduct(store, product, origin))
  const isStart = !tag && !content && !Number(part.offset)
  return {
    shelves: isStart
      ? shelves.map(({ kinds: own, ...shelf }) => ({
          ...shelf,
          link: `/store/${store.id}/shelf?tag=${shelf.tag}`,
          products: shown(found.filter(({ kind }) => own.includes(kind.id)).slice(0, 6)),
        }))
      : undefined,
    products: shown(partOf(found, part, 24)),
  }
}

/** Uses the cart's price, so that both are the same. */
function storeProduct({ id, sellerId }: Neighbour, product: Product, origin: string) {
  const variation = variationIn(id, product)
  const sku = (variation ?? product.variations[0])?.sku ?? ''
  const line = { id: '', sku, quantity: 1, services: [], storeId: sellerId, sellerStoreId: id }
  const { cents, centsBefore } = pricedLine(line)
  return {
    id: product.id,
    sku,
    name: product.name,
    image: pictureOf(product, origin),
    pricing: variation && { value: amount(cents) },
    discount:
      variation && centsBefore > cents
        ? {
            priceWithoutDiscount: amount(centsBefore),
            rate: Math.round((1 - cents / centsBefore) * 100),
          }
        : undefined,
  }
}

/** The app adds the currency sign itself. */
const amount = (cents: number) => money(cents).replace('R$ ', '')
