/*
 * Turns saved SKUs into product cells with their price, stock and discount. The route picks the
 * customer's default list or a visitor's list, and `cellsOf` looks each SKU up in the catalogue,
 * so the properties stored with it play no part here. `topFavourites` uses the same cells and
 * keeps those that have both a discount and stock.
 */
import { productCell } from '../catalogue/cells'
import { pricedAs } from '../catalogue/offers'
import { findProduct, type Product } from '../catalogue/products'
import { partOf } from '../partOf'
import { findPerson } from '../people'
import { backEnd, type World } from '../world'
import { lists, listsOf, temporaryList, type Saved } from './lists'

/** The saved products of a customer or a visitor as cells. An empty list is refused with the status 422. */
export const savedCells = backEnd().get('/', (context) => {
  const { world, origin } = context.var
  const query = context.req.query()
  const { customerId, token, temporaryListId = '' } = query
  // A request that names a customer needs a matching token. One without a customer goes on to the
  // visitor's list.
  if (customerId && !findPerson(customerId, token)) return context.json({ error: 'Não autorizado' }, 401)
  const saved = customerId
    ? (lists(context).find(({ main }) => main)?.products ?? [])
    : temporaryList(world, temporaryListId, origin).products
  const cells = cellsOf(saved, origin)
  // Counts the cells, not the saved entries: a list whose SKUs are all unknown to the catalogue is
  // refused too.
  if (!cells.length) return context.json({ httpStatusCode: 422, message: 'Lista vazia' }, 422)
  return context.json({ products: partOf(cells, query, 10), _result: { total: cells.length } })
})

const cellsOf = (saved: Saved[], origin: string) =>
  saved.flatMap(({ sku }) => {
    const product = findProduct(sku)
    return product ? [savedCell(product, sku, origin)] : []
  })

/** The saved variation with its price and its discount. */
function savedCell(saved: Product, sku: string, origin: string) {
  // Prices the product as this variation, so that the cell and the discount agree. With 8000 cents
  // now and 10000 before, the discount is 20; without an earlier price there is none.
  const product = pricedAs(saved, sku)
  const { cents, centsBefore } = product
  const variation = product.variations.find((one) => one.sku === sku)
  // The cell is spread first, so the fields after it win over the cell's own ones, such as a
  // `stock` that is true for this variation alone.
  return {
    ...productCell(product, origin),
    productSku: sku,
    sku: { id: sku, diff: [variation?.colour, variation?.size].filter(Boolean).join(' · ') },
    stock: String(Boolean(variation?.stock)),
    favoriteDiscount: centsBefore && Math.round((1 - cents / centsBefore) * 100),
    badgeImage: Number(product.id) % 7 === 0 ? `${origin}/pictures/tessik/2026/12/01/ivu10.png` : undefined,
    categorySlug: product.department.id,
  }
}

/** The saved products with the largest discounts. */
export const topFavourites = (world: World, customerId: string, origin: string) =>
  cellsOf(listsOf(world, customerId, origin)[0]?.products ?? [], origin)
    .filter(({ favoriteDiscount, stock }) => favoriteDiscount && stock === 'true')
    .sort((one, other) => Number(other.favoriteDiscount) - Number(one.favoriteDiscount))
    .slice(0, 6)
