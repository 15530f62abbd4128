/*
 * Answers where goods can be had: from local sellers by state and city, or in stores near a
 * position or seen before. The routes read the path, query and headers, leave the searching to the
 * store modules, and shape the answer. History, list and single store all pass through
 * shownNeighbour, so a change there reaches all three.
 */
import { sellers } from './catalogue/sellers'
import { viewedStores } from './history'
import { partOf } from './partOf'
import { localCategories, localSellers } from './stores/localSellers'
import { findNeighbour, neighboursOf, shownNeighbour, storeCategories } from './stores/neighbours'
import { shelvesOf } from './stores/shelves'
import { backEnd } from './world'

/**
 * Sellers can share a city, so the Set drops repeats and keeps the order of first appearance. The
 * name doubles as the id.
 */
const named = (names: string[]) => ({ items: [...new Set(names)].map((name) => ({ id: name, name })) })

/** The brand whose app sent a request, from its key. */
const appOf = (authorization = '') => atob(authorization.replace('Basic ', '')).split(':')[1] ?? 'pilo'

/** The states with local shops that sell through the app. */
const states = [
  { id: 'MG', name: 'Minas Gerais' },
  { id: 'PR', name: 'Paraná' },
  { id: 'PE', name: 'Pernambuco' },
  { id: 'RJ', name: 'Rio de Janeiro' },
  { id: 'SC', name: 'Santa Catarina' },
  { id: 'SP', name: 'São Paulo' },
]

/** A distance as lists show it: "0,6". */
const kilometres = (distance: number) => distance.toFixed(1).replace('.', ',')

/** Local sellers by city, and the chain's stores with the products that each has in stock. */
export const places = backEnd()
  .get('/seller/states', (context) => context.json({ items: states }))
  .get('/seller/states/:state/cities', (context) =>
    context.json(
      named(sellers.filter(({ state }) => state === context.req.param('state')).map(({ city }) => city)),
    ),
  )
  .get('/seller/states/:state/cities/:city/categories', (context) => {
    const { state, city } = context.req.param()
    return context.json({ items: localCategories(state, city) })
  })
  .get('/seller', (context) => {
    // The decoded key has the form user:password, and the part after the colon names the app.
    // Without a colon the app is pilo.
    const app = appOf(context.req.header('authorization'))
    return context.json({ items: localSellers(context.req.query(), app, context.var.origin) })
  })
  .get('/store/history', (context) => {
    const ids = viewedStores(context.var.world, context.req.query('customerId'))
    // Ids for which no store is found vanish here, because flatMap unfolds the empty array to
    // nothing.
    const lastViews = ids.flatMap((id) => findNeighbour(id) ?? [])
    return context.json({ lastViews: lastViews.map((store) => shownNeighbour(store, context.var)) })
  })
  .get('/store', (context) => {
    const near = neighboursOf(context.req.query())
    if (!near.length) return context.json({ error: 'Nenhuma loja' }, 404)
    // Only an undefined distance is left out. A distance of 0 still shows, as "0,0".
    const stores = partOf(near, context.req.query(), 20).map(({ place, distance }) => ({
      ...shownNeighbour(place, context.var),
      distance: distance === undefined ? undefined : { value: kilometres(distance), unit: 'km' },
    }))
    // The total counts every store near, not just the part sent.
    return context.json({ stores, categories: storeCategories(context.var.origin), total: near.length })
  })
  .on('GET', ['/store/:id', '/store/:id/shelf'], (context) => {
    const store = findNeighbour(context.req.param('id'))
    if (!store) return context.json({ error: 'Loja não encontrada' }, 404)
    // The position moves from the flat record into geolocation, so it must be taken out before the
    // rest is spread.
    const { latitude, longitude, ...shown } = shownNeighbour(store, context.var)
    const geolocation = { latitude, longitude }
    const goods = shelvesOf(store, context.req.query(), context.var.origin)
    return context.json({ ...shown, type: 'PICK_UP_IN_STORE', geolocation, ...goods })
  })
