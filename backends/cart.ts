import { productCell } from './catalogue/cells'
import { findProduct } from './catalogue/products'
import { backEnd, type World } from './world'

type Line = { id: string; sku: string; quantity: number; storeId?: string; sellerStoreId?: string }
type Cart = { lines: Line[]; coupon?: string; made: number }

const mostOfOne = 5
export const cartOf = (world: World, id: string) =>
  world.keep(`cart:${id}`, (): Cart => ({ lines: [], made: 0 }))

function shown({ lines, coupon }: Cart, id: string, origin: string) {
  const withProducts = lines.map((line) => {
    const found = findProduct(line.sku)
    const { sku, sellerStoreId } = line
    const price = (found?.cents ?? 0) / 100
    const product = { ...(found && productCell(found, origin)), sku, sellerStoreId, price }
    return { ...line, maxQuantity: mostOfOne, product }
  })
  const total = withProducts.reduce((sum, { product, quantity }) => sum + product.price * quantity, 0)
  return { id, coupon, lines: withProducts, total, storeProperties: { minimumValue: 50 } }
}

const tooMany = { additionalInfo: [{ key: 'maxAllowedQuantity', value: String(mostOfOne) }] }

/** The customer's cart: its lines and its coupon. */
export const cart = backEnd()
  .get('/cart/:id', (context) => {
    const { id } = context.req.param()
    return context.json(shown(cartOf(context.var.world, id), id, context.var.origin))
  })
  .post('/cart/:id/line', async (context) => {
    const { id } = context.req.param()
    const one = cartOf(context.var.world, id)
    const { sku, storeId, sellerStoreId } = await context.req.json<Line>()
    const line = one.lines.find((other) => other.sku === sku && other.storeId === storeId)
    if (line && line.quantity >= mostOfOne) return context.json(tooMany, 422)
    if (line) line.quantity++
    else one.lines.push({ id: `l${++one.made}`, sku, storeId, sellerStoreId, quantity: 1 })
    return context.json(shown(one, id, context.var.origin))
  })
  .post('/cart/:id/line/:line', async (context) => {
    const { id, line: lineId } = context.req.param()
    const one = cartOf(context.var.world, id)
    const { quantity } = await context.req.json<Line>()
    if (quantity > mostOfOne) return context.json(tooMany, 422)
    one.lines = one.lines.map((line) => (line.id === lineId ? { ...line, quantity } : line))
    return context.json(shown(one, id, context.var.origin))
  })
  .delete('/cart/:id/line/:line', (context) => {
    const { id, line: lineId } = context.req.param()
    const one = cartOf(context.var.world, id)
    one.lines = one.lines.filter((line) => line.id !== lineId)
    return context.json(shown(one, id, context.var.origin))
  })
  .put('/cart/:id/coupon/:code', (context) => {
    const { id, code } = context.req.param()
    if (!/^[A-Z]+\d+$/.test(code)) return context.json({ error: 'Cupom inválido' }, 400)
    cartOf(context.var.world, id).coupon = code
    return context.body(null, 204)
  })
  .get('/filler-v2', (context) => {
    const { cart: target, products = [] } = JSON.parse(context.req.query('data') ?? '{}') as {
      cart?: { id?: string }
      products?: { sku: string; storeId: string }[]
    }
    const one = cartOf(context.var.world, target?.id ?? 'novo')
    for (const { sku, storeId } of products)
      one.lines.push({ id: `l${++one.made}`, sku, storeId, quantity: 1 })
    return context.json({ added: products.length })
  })
