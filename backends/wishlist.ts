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
    const saved = personOf(customerId)?.isRegular ? someProducts(23, 17, origin) : []
    return [newList('principal', { name: 'Favoritos', main: true, products: saved })]
  })
}

/** Every so manieth product of the shop, and among them one that is sold out. */
function someProducts(count: number, step: number, origin: string) {
  const chosen = products.filter((_product, index) => index % step === 0).slice(0, count - 1)
  const soldOut = products.find(({ variations }) => !variations.some(({ stock }) => stock))
  return [...chosen.slice(0, 3), ...(soldOut ? [soldOut] : []), ...chosen.slice(3)].map((product) =>
    savedProduct(product.variations[0]?.sku ?? product.id, origin),
  )
}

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
const temporaryList = (world: World, id: string, origin = '') =>
  world.keep(`temporary:${id}`, () =>
    newList(id, { products: id === visitorsList ? someProducts(5, 29, origin) : [] }),
  )
temporary
  .post('/', (context) => {
    const made = context.var.world.keep('temporary', () => ({ count: 0 }))
    made.count++
    return context.body(null, 201, { location: `/temporary-list/t${made.count}` })
  })
  .get('/:list/product', (context) => {
    const { world, origin } = context.var
    const { products: saved } = temporaryList(world, context.req.param('list'), origin)
    return context.json({ products: saved, _result: { total: saved.length } })
  })
  .post('/:list/product', async (context) => {
    const list = temporaryList(context.var.world, context.req.param('list'))
    list.products.push(await context.req.json<Saved>())
    return context.body(null, 201)
  })
  .delete('/:list/product/:sku', (context) => {
    const list = temporaryList(context.var.world, context.req.param('list'))
    list.products = list.products.filter(({ sku }) => sku !== context.req.param('sku'))
    return context.body(null, 204)
  })
  .post('/:list/merge-wishlist', (context) => {
    const { customerId, token } = context.req.query()
    if (!findPerson(customerId, token)) return context.json({ error: 'Não autorizado' }, 401)
    const [main] = lists(context)
    const visitors = temporaryList(context.var.world, context.req.param('list'))
    const isNew = ({ sku }: Saved) => !main?.products.some((one) => one.sku === sku)
    main?.products.unshift(...visitors.products.splice(0).filter(isNew))
    return context.json({})
  })

/** A saved product as the wishlist draws it: the variation that was saved, and how much cheaper it is now. */
function savedCell({ sku }: Saved, origin: string) {
  const product = findProduct(sku)
  if (!product) return []
  const { variations, cents, centsBefore } = product
  const variation = variations.find((one) => one.sku === sku) ?? variations[0]
  return {
    ...productCell(product, origin),
    productSku: sku,
    sku: { id: sku, diff: [variation?.colour, variation?.size].filter(Boolean).join(' · ') },
    stock: String(Boolean(variation?.stock)),
    favoriteDiscount: centsBefore && Math.round((1 - cents / centsBefore) * 100),
    badgeImage: cashback(product) && `${origin}/pictures/tessik/2026/12/01/ivu${cashback(product)}.png`,
  }
}
const cashback = ({ id }: Product) => (Number(id) % 7 === 0 ? 10 : undefined)

/** The customer's saved products that cost less than before, the cheapened most first. */
export const topFavourites = (world: World, customerId: string, origin: string) =>
  (listsOf(world, customerId, origin)[0]?.products ?? [])
    .flatMap((saved) => savedCell(saved, origin))
    .filter(({ favoriteDiscount, stock }) => favoriteDiscount && stock === 'true')
    .sort((one, other) => Number(other.favoriteDiscount) - Number(one.favoriteDiscount))
    .slice(0, 6)

/** Saved products, and the same as cells of a customer's or a visitor's list. */
export const wishlist = backEnd()
  .route('/wishlist', own)
  .route('/temporary-list', temporary)
  .get('/cells', (context) => {
    const { customerId, token, temporaryListId, ...page } = context.req.query()
    const { world, origin } = context.var
    if (!temporaryListId && !findPerson(customerId, token))
      return context.json({ error: 'Não autorizado' }, 401)
    const list = temporaryListId ? temporaryList(world, temporaryListId, origin) : lists(context)[0]
    const saved = list?.products ?? []
    if (!saved.length) return context.json({ error: 'Lista vazia' }, 422)
    const cells = partOf(saved, page, 10).flatMap((one) => savedCell(one, origin))
    return context.json({ products: cells, _result: { total: saved.length } })
  })
