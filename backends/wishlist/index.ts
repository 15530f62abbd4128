/*
 * Joins the wishlist routes under their paths and accepts products that the basket saves for
 * later. Both saving routes read the SKUs from the body and pass them on one by one, so the
 * products turn up in the same lists that the wishlist routes read.
 */
import { findPerson } from '../people'
import { backEnd, type BackEndContext } from '../world'
import { customersLists } from './customersLists'
import { saveFavourite, saveForVisitor } from './lists'
import { savedCells } from './savedCells'
import { temporaryLists } from './temporaryLists'

export { saveFavourite, saveForVisitor } from './lists'
export { topFavourites } from './savedCells'

const skusOf = async (context: BackEndContext) => {
  // A body without `products` saves nothing and is still answered with 201.
  const { products: wanted = [] } = await context.req.json<{ products?: { sku: string }[] }>()
  return wanted.map(({ sku }) => sku)
}

/** Saves products from the basket for later, in a customer's or in a visitor's list. */
export const savedForLater = backEnd()
  .post('/wishlist/:customer/product', async (context) => {
    const { customer } = context.req.param()
    if (!findPerson(customer, context.req.query('token')))
      return context.json({ error: 'Não autorizado' }, 401)
    const { world, origin } = context.var
    // Each SKU goes to the top, so A, B in the body end up as B, A in the list.
    for (const sku of await skusOf(context)) saveFavourite(world, customer, sku, origin)
    return context.body(null, 201)
  })
  .post('/temporary-list/:list/product', async (context) => {
    const { world, origin } = context.var
    for (const sku of await skusOf(context)) saveForVisitor(world, context.req.param('list'), sku, origin)
    return context.body(null, 201)
  })

/** Saved products. */
export const wishlist = backEnd()
  .route('/wishlist', customersLists)
  .route('/temporary-list', temporaryLists)
  .route('/saved', savedCells)
