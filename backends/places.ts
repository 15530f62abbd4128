import { productCell } from './catalogue/cells'
import { departments } from './catalogue/departments'
import { products } from './catalogue/products'
import { localSellers } from './catalogue/localSellers'
import { sellers } from './catalogue/sellers'
import { viewedStores } from './history'
import { partOf } from './partOf'
import { physicalStores, storesNear } from './stores'
import { backEnd } from './world'

const named = (names: string[]) => ({ items: [...new Set(names)].map((name) => ({ id: name, name })) })

/** Whose key a request carries. */
const appOf = (authorization = '') => atob(authorization.replace('Basic ', '')).split(':')[1] ?? 'pilo'

/** Where local shops sell through the app. */
const states = [
  { id: 'MG', name: 'Minas Gerais' },
  { id: 'PR', name: 'Paraná' },
  { id: 'PE', name: 'Pernambuco' },
  { id: 'RJ', name: 'Rio de Janeiro' },
  { id: 'SC', name: 'Santa Catarina' },
  { id: 'SP', name: 'São Paulo' },
]
const categories = departments.slice(0, 6).map(({ id, title }) => ({ id, name: title }))
const findStore = (wanted?: string) => physicalStores.find(({ id }) => id === wanted)

/** Sellers by city, and the chain's stores with what each has on its shelves. */
export const places = backEnd()
  .get('/seller/states', (context) => context.json({ items: states }))
  .get('/seller/states/:state/cities', (context) =>
    context.json(
      named(sellers.filter(({ state }) => state === context.req.param('state')).map(({ city }) => city)),
    ),
  )
  .get('/seller/states/:state/cities/:city/categories', (context) => context.json({ items: categories }))
  .get('/seller', (context) => {
    const { state, city } = context.req.query()
    const app = appOf(context.req.header('authorization'))
    return context.json({ items: localSellers(state, city, app, context.var.origin) })
  })
  .get('/store/history', (context) => {
    const ids = viewedStores(context.var.world, context.req.query('customerId'))
    return context.json({ lastViews: ids.flatMap((id) => findStore(id) ?? []) })
  })
  .get('/store', (context) => {
    const { lat, long, ...part } = context.req.query()
    const near = storesNear(lat, long)
    if (!near.length) return context.json({ error: 'Nenhuma loja' }, 404)
    return context.json({ stores: partOf(near, part, 20), categories, total: near.length })
  })
  .on('GET', ['/store/:id', '/store/:id/shelf'], (context) => {
    const store = findStore(context.req.param('id'))
    if (!store) return context.json({ error: 'Loja não encontrada' }, 404)
    const { latitude, longitude, ...shown } = store
    const shelf = partOf(products, context.req.query(), 12)
    const cells = shelf.map((product) => productCell(product, context.var.origin))
    const geolocation = { latitude, longitude }
    return context.json({ ...shown, type: 'PICK_UP_IN_STORE', geolocation, products: cells })
  })
