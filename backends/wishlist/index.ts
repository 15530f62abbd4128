import { productCell } from './catalogue/cells'
import { findProduct, products, type Product } from './catalogue/products'
import { partOf } from './partOf'
import { findPerson, personOf, visitorsList } from './people'
import { backEnd, type BackEndContext, type World } from './world'

type Saved = { sku: string; properties: object }
type List = {
  id: string
  name: string
  public: boolean
  main: boolean
  collaborators: object[]
  products: Saved[]
}

const newList = (id: string, fields: Partial<List> = {}): List => ({
  id,
  name: 'Minha lista',
  public: false,
  main: false,
  collaborators: [],
  products: [],
  ...fields,
})

/** The customer's lists; the first one is the default. */
function listsOf(world: World, customerId: string, origin: string) {
  return world.keep(`wishlist:${customerId}`, () => {
    const { isRegular, favourites: count = 7 } = personOf(customerId) ?? {}
    const favourites = isRegular ? products.filter((_product, index) => index % 41 === 0).slice(0, count) : []
    // One of them has sold out since.
    if (isRegular) favourites.splice(3, 1, ...products.filter(isSoldOut).slice(0, 1))
    const saved = favourites.map((product) => savedProduct(product.variations[0]?.sku ?? product.id, origin))
    return [newList('principal', { name: 'Favoritos', main: true, products: saved })]
  })
}
/** Puts a SKU first in the customer's default list. */
export function saveFavourite(world: World, customerId: string, sku: string, origin: string) {
  const list = listsOf(world, customerId, origin).find(({ main }) => main)
  if (list) putFirst(list, sku, origin)
}
function putFirst(list: List, sku: string, origin: string) {
  list.products = [savedProduct(sku, origin), ...list.products.filter((one) => one.sku !== sku)]
}
const isSoldOut = ({ variations }: Product) => !variations.some(({ stock }) => stock)

function savedProduct(sku: string, origin: string, given?: object): Saved {
  const product = findProduct(sku)
  if (given || !product) return { sku, properties: given ?? {} }
  const { prodId, name, image, stock } = productCell(product, origin)
  return {
    sku,
    properties: { productId: prodId, name, image, stock: stock === 'true', price: product.cents / 100 },
  }
}

const own = backEnd()
own.use(async (context, next) => {
  const person = findPerson(context.req.query('customerId'), context.req.query('token'))
  if (!person) return context.json({ error: 'Não autorizado' }, 401)
  return next()
})
const lists = (context: BackEndContext) =>
  listsOf(context.var.world, context.req.query('customerId') ?? '', context.var.origin)

own
  .get('/', (context) => {
    const all = lists(context)
    return context.json({ wishlists: partOf(all, context.req.query(), 10), _result: { total: all.length } })
  })
  .post('/', async (context) => {
    const all = lists(context)
    const list = newList(`lista-${all.length}`, await context.req.json<Partial<List>>())
    all.push(list)
    return context.json({ invalidEmails: [] }, 201, { location: `/wishlist/${list.id}` })
  })
  .get('/shared', (context) => context.json({ wishlists: [], _result: { total: 0 } }))

/** Saved products, of the default list where the path names none. */
for (const path of ['/product', '/:list/product']) {
  const listOf = (context: BackEndContext) => {
    const { list } = context.req.param()
    return lists(context).find(({ id, main }) => (list ? id === list : main))
  }
  own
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
      list.products = [
        savedProduct(sku, context.var.origin, properties),
        ...list.products.filter((one) => one.sku !== sku),
      ]
      return context.body(null, 201)
    })
    .delete(`${path}/:sku`, (context) => {
      const list = listOf(context)
      const { sku } = context.req.param()
      if (list) list.products = list.products.filter((one) => one.sku !== sku)
      return context.body(null, 204)
    })
}

own
  .get('/:list', (context) => {
    const list = lists(context).find(({ id }) => id === context.req.param('list'))
    return list ? context.json(list) : context.json({ error: 'Lista não encontrada' }, 404)
  })
  .post('/:list', async (context) => {
    const list = lists(context).find(({ id }) => id === context.req.param('list'))
    Object.assign(list ?? {}, await context.req.json<Partial<List>>())
    return context.body(null, 204)
  })
  .delete('/:list', (context) => {
    const all = lists(context)
    all.splice(all.findIndex(({ id, main }) => id === context.req.param('list') && !main) >>> 0, 1)
    return context.body(null, 204)
  })
  .post('/:list/collaborator', (context) => context.json({}))
  .delete('/:list/collaborator/:id', (context) => context.body(null, 204))

const temporary = backEnd()
/** What a visitor saved before logging in. The shell knows one such list from earlier visits. */
const temporaryList = (world: World, id: string, origin: string) =>
  world.keep(`temporary:${id}`, () => {
    const earlier = id === visitorsList ? products.slice(60, 63) : []
    return newList(id, {
      products: earlier.map((product) => savedProduct(product.variations[0]?.sku ?? product.id, origin)),
    })
  })
temporary
  .post('/', (context) => {
    const made = context.var.world.keep('temporary', () => ({ count: 0 }))
    made.count++
    return context.body(null, 201, { location: `/temporary-list/t${made.count}` })
  })
  .get('/:list/product', (context) => {
    const { products: saved } = temporaryList(
      context.var.world,
      context.req.param('list'),
      context.var.origin,
    )
    return context.json({ products: saved, _result: { total: saved.length } })
  })
  .post('/:list/product', async (context) => {
    const list = temporaryList(context.var.world, context.req.param('list'), context.var.origin)
    list.products.push(await context.req.json<Saved>())
    return context.body(null, 201)
  })
  .delete('/:list/product/:sku', (context) => {
    const list = temporaryList(context.var.world, context.req.param('list'), context.var.origin)
    list.products = list.products.filter(({ sku }) => sku !== context.req.param('sku'))
    return context.body(null, 204)
  })
  .post('/:list/merge-wishlist', (context) => {
    const { customerId, token } = context.req.query()
    if (!findPerson(customerId, token)) return context.json({ error: 'Não autorizado' }, 401)
    const [main] = lists(context)
    const list = temporaryList(context.var.world, context.req.param('list'), context.var.origin)
    const isNew = ({ sku }: Saved) => !main?.products.some((saved) => saved.sku === sku)
    main?.products.unshift(...list.products.filter(isNew))
    list.products = []
    return context.json({})
  })

/** The saved products as cells: a customer's, or those of a list without one. An empty list is refused. */
const savedCells = backEnd().get('/', (context) => {
  const { world, origin } = context.var
  const query = context.req.query()
  const { customerId, token, temporaryListId = '' } = query
  if (customerId && !findPerson(customerId, token)) return context.json({ error: 'Não autorizado' }, 401)
  const saved = customerId
    ? (lists(context).find(({ main }) => main)?.products ?? [])
    : temporaryList(world, temporaryListId, origin).products
  const cells = cellsOf(saved, origin)
  if (!cells.length) return context.json({ httpStatusCode: 422, message: 'Lista vazia' }, 422)
  return context.json({ products: partOf(cells, query, 10), _result: { total: cells.length } })
})

const cellsOf = (saved: Saved[], origin: string) =>
  saved.flatMap(({ sku }) => {
    const product = findProduct(sku)
    return product ? [savedCell(product, sku, origin)] : []
  })

/** The variation that was saved, and how much cheaper it is now. */
function savedCell(product: Product, sku: string, origin: string) {
  const { cents, centsBefore } = product
  const variation = product.variations.find((one) => one.sku === sku)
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

/** What the customer saved and can have for less than before, the cheapened most first. */
export const topFavourites = (world: World, customerId: string, origin: string) =>
  cellsOf(listsOf(world, customerId, origin)[0]?.products ?? [], origin)
    .filter(({ favoriteDiscount, stock }) => favoriteDiscount && stock === 'true')
    .sort((one, other) => Number(other.favoriteDiscount) - Number(one.favoriteDiscount))
    .slice(0, 6)

const skusOf = async (context: BackEndContext) => {
  const { products: wanted = [] } = await context.req.json<{ products?: { sku: string }[] }>()
  return wanted.map(({ sku }) => sku)
}

/** Where the basket puts what customers want later: into their list, or into one that has no owner yet. */
export const savedForLater = backEnd()
  .post('/wishlist/:customer/product', async (context) => {
    const { customer } = context.req.param()
    if (!findPerson(customer, context.req.query('token')))
      return context.json({ error: 'Não autorizado' }, 401)
    const { world, origin } = context.var
    for (const sku of await skusOf(context)) saveFavourite(world, customer, sku, origin)
    return context.body(null, 201)
  })
  .post('/temporary-list/:list/product', async (context) => {
    const { world, origin } = context.var
    const list = temporaryList(world, context.req.param('list'), origin)
    for (const sku of await skusOf(context)) putFirst(list, sku, origin)
    return context.body(null, 201)
  })

/** Saved products. */
export const wishlist = backEnd()
  .route('/wishlist', own)
  .route('/temporary-list', temporary)
  .route('/saved', savedCells)
