/*
 * Serves a logged-in customer's wishlists and the products in them. A middleware checks the
 * customer and the token before a handler runs. The handlers then work on the array that `lists`
 * keeps in the request's world, so a change shows in the next request. Product paths without a
 * list name act on the default list.
 */
import { partOf } from '../partOf'
import { findPerson } from '../people'
import { backEnd, type BackEndContext } from '../world'
import { lists, newList, putFirst, type List, type Saved } from './lists'

/** The list named in the path, or the default one. */
function listOf(context: BackEndContext) {
  const { list } = context.req.param()
  return lists(context).find(({ id, main }) => (list ? id === list : main))
}

/** The lists of a customer, and their products. */
export const customersLists = backEnd()
// Has to be registered before the routes: Hono runs matching handlers in that order, so a route
// added above it would answer without the check.
customersLists.use(async (context, next) => {
  const person = findPerson(context.req.query('customerId'), context.req.query('token'))
  if (!person) return context.json({ error: 'Não autorizado' }, 401)
  return next()
})
customersLists
  .get('/', (context) => {
    const all = lists(context)
    return context.json({ wishlists: partOf(all, context.req.query(), 10), _result: { total: all.length } })
  })
  .post('/', async (context) => {
    const all = lists(context)
    // With just the default list there, the new one becomes `lista-1`. Fields in the body replace
    // the defaults.
    const list = newList(`lista-${all.length}`, await context.req.json<Partial<List>>())
    all.push(list)
    return context.json({ invalidEmails: [] }, 201, { location: `/wishlist/${list.id}` })
  })
  .get('/shared', (context) => context.json({ wishlists: [], _result: { total: 0 } }))

// These paths come before `/:list`, which would otherwise take `product` for the name of a list.
for (const path of ['/product', '/:list/product'])
  customersLists
    .get(path, (context) => {
      const saved = listOf(context)?.products ?? []
      return context.json({
        products: partOf(saved, context.req.query(), 10),
        _result: { total: saved.length },
      })
    })
    .on('POST', [path, `${path}/:sku`], async (context) => {
      const list = listOf(context)
      if (!list) return context.json({ error: 'Lista não encontrada' }, 404)
      const { sku, properties } = await context.req.json<Saved>()
      putFirst(list, sku, context.var.origin, properties)
      return context.body(null, 201)
    })
    .delete(`${path}/:sku`, (context) => {
      const list = listOf(context)
      const { sku } = context.req.param()
      if (list) list.products = list.products.filter((one) => one.sku !== sku)
      return context.body(null, 204)
    })

customersLists
  .get('/:list', (context) => {
    const list = listOf(context)
    return list ? context.json(list) : context.json({ error: 'Lista não encontrada' }, 404)
  })
  .post('/:list', async (context) => {
    // For an unknown list the fields go into a throwaway object, and the answer is still 204.
    Object.assign(listOf(context) ?? {}, await context.req.json<Partial<List>>())
    return context.body(null, 204)
  })
  .delete('/:list', (context) => {
    const all = lists(context)
    // `findIndex` gives -1 for an unknown id and for the default list. `>>> 0` turns that into
    // 4294967295, which is past the end, so nothing is removed; a plain -1 would remove the last
    // list.
    all.splice(all.findIndex(({ id, main }) => id === context.req.param('list') && !main) >>> 0, 1)
    return context.body(null, 204)
  })
  .post('/:list/collaborator', (context) => context.json({}))
  .delete('/:list/collaborator/:id', (context) => context.body(null, 204))
