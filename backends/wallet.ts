import { random } from './catalogue/random'
import { findPerson } from './people'
import { backEnd } from './world'

type Order = {
  /** In cents. */
  amount?: number
  customer?: { id?: string; token?: string }
  product?: unknown[]
}

/** Orders that are paid with the group's wallet, through its app or a QR code. */
export const wallet = backEnd()
  .post('/order', async (context) => {
    const { amount = 0, customer, product = [] } = await context.req.json<Order>()
    if (!findPerson(customer?.id, customer?.token))
      return context.json({ message: 'Cliente não autenticado' }, 401)
    if (!Number.isInteger(amount) || amount < 1 || !product.length)
      return context.json({ message: 'Pedido inválido' }, 422)
    const { world, origin } = context.var
    const id = `ivu-${world.keep('wallet-orders', (): number[] => []).push(amount)}`
    return context.json({
      checkoutId: id,
      qrCodeLink: `${origin}${world.path}/wallet/code/${id}`,
      deepLink: `https://carteira.example/pagar/${id}`,
    })
  })
  .get('/code/:id', (context) =>
    context.body(drawCode(context.req.param('id')), 200, { 'Content-Type': 'image/svg+xml' }),
  )

const size = 25
const corners = [
  [0, 0],
  [size - 7, 0],
  [0, size - 7],
] as const

/** Draws a picture that looks like a QR code, but can't be scanned. */
function drawCode(id: string) {
  const chance = random([...id].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7))
  const isInCorner = (x: number, y: number) =>
    corners.some(([left, top]) => x >= left - 1 && x <= left + 7 && y >= top - 1 && y <= top + 7)
  const dots = Array.from(
    { length: size * size },
    (_, index) => [index % size, Math.floor(index / size)] as const,
  )
    .filter(([x, y]) => !isInCorner(x, y) && chance.chance(0.5))
    .map(([x, y]) => `M${x} ${y}h1v1h-1z`)
  const marks = corners.map(
    ([x, y]) => `M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5zM${x + 2} ${y + 2}h3v3h-3z`,
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 ${size + 4} ${size + 4}" width="580" height="580" shape-rendering="crispEdges"><path d="M-2-2h${size + 4}v${size + 4}h-${size + 4}z" fill="#fff"/><path fill-rule="evenodd" d="${marks.join('')}${dots.join('')}"/></svg>`
}
