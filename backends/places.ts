import { productCell } from './catalogue/cells'
import { departments } from './catalogue/departments'
import { products } from './catalogue/products'
import { sellers } from './catalogue/sellers'
import { backEnd } from './world'
import { physicalStores } from './stores'

const named = (names: string[]) => ({ items: [...new Set(names)].map((name) => ({ id: name, name })) })

/** Sellers by city, and the chain's stores with what each has on its shelves. */
export const places = backEnd()
  .get('/seller/states', (context) => context.json(named(sellers.map(({ state }) => state))))
  .get('/seller/states/:state/cities', (context) =>
    context.json(
      named(sellers.filter(({ state }) => state === context.req.param('state')).map(({ city }) => city)),
    ),
  )
  .get('/seller/states/:state/cities/:city/categories', (context) =>
    context.json({ items: departments.slice(0, 6).map(({ id, title }) => ({ id, name: title })) }),
  )
  .get('/seller', (context) => {
    const { state, city } = context.req.query()
    return context.json({
      items: sellers.filter((seller) => seller.state === state && (!city || seller.city === city)),
    })
  })
  .get('/store/history', (context) => context.json({ stores: physicalStores.slice(0, 2) }))
  .get('/store', (context) => {
    const { limit = '20', offset = '0' } = context.req.query()
    return context.json({
      stores: physicalStores.slice(Number(offset), Number(offset) + Number(limit)),
      total: physicalStores.length,
    })
  })
  .on('GET', ['/store/:id', '/store/:id/shelf'], (context) => {
    const { limit = '12', offset = '0' } = context.req.query()
    const store = physicalStores.find(({ id }) => id === context.req.param('id'))
    if (!store) return context.json({ error: 'Loja não encontrada' }, 404)
    const cells = products
      .slice(Number(offset), Number(offset) + Number(limit))
      .map((product) => productCell(product, context.var.origin))
    return context.json({ store, products: cells, total: products.length })
  })
