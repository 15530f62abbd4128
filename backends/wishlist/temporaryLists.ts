/*
 * Serves the lists of visitors, which need no login, and merges one into a customer's default
 * list. A list comes into being at its first access, so the handlers don't have to deal with a
 * missing one. The merge is the one route that checks a customer and a token.
 */
import { findPerson } from '../people'
import { backEnd, type BackEndContext } from '../world'
import { lists, temporaryList, type Saved } from './lists'

const listOf = ({ var: { world, origin }, req }: BackEndContext) =>
  temporaryList(world, req.param('list') ?? '', origin)

/** The lists of visitors, which are merged into the customer's at the login. */
export const temporaryLists = backEnd()
temporaryLists
  .post('/', (context) => {
    // The counter has its own key in the world, and the first list is `t1`. The list itself is
    // created when it is first used.
    const made = context.var.world.keep('temporary', () => ({ count: 0 }))
    made.count++
    return context.body(null, 201, { location: `/temporary-list/t${made.count}` })
  })
  .get('/:list/product', (context) => {
    const { products: saved } = listOf(context)
    return context.json({ products: saved, _result: { total: saved.length } })
  })
  .post('/:list/product', async (context) => {
    listOf(context).products.push(await context.req.json<Saved>())
    return context.body(null, 201)
  })
  .delete('/:list/product/:sku', (context) => {
    const list = listOf(context)
    list.products = list.products.filter(({ sku }) => sku !== context.req.param('sku'))
    return context.body(null, 204)
  })
  .post('/:list/merge-wishlist', (context) => {
    const { customerId, token } = context.req.query()
    if (!findPerson(customerId, token)) return context.json({ error: 'Não autorizado' }, 401)
    const [main] = lists(context)
    const list = listOf(context)
    const isNew = ({ sku }: Saved) => !main?.products.some((saved) => saved.sku === sku)
    // Puts the visitor's products before the customer's, in their own order, without the SKUs that
    // the customer already has.
    main?.products.unshift(...list.products.filter(isNew))
    // Emptied so that a repeated merge adds nothing.
    list.products = []
    return context.json({})
  })
