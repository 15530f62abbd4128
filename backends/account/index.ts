import { plain } from '../catalogue/plain'
import { backEnd, type BackEndContext } from '../world'
import { afterSales } from './afterSales'
import { askedOrders, personOf, placeOf } from './asked'
import { chats, chatServices } from './chatServices'
import { detailOf } from './detail'
import { listedCard } from './localCard'
import type { Order } from './orders'
import { testSessions } from './settings'
import { trackingOf } from './tracking'
import { activateVoucher, voucherPage } from './vouchers'

const refused = { success: false, message: 'Não autorizado' }
const missing = { success: false, message: 'Pedido não encontrado' }

const account = backEnd()
account.use(async (context, next) => (personOf(context) ? next() : context.json(refused, 401)))
const findOrder = (context: BackEndContext, id?: string) =>
  askedOrders(context).find((order) => order.id === id)

account
  .get('/order', (context) => {
    const { offset = '1', limit = '5', product = '', orderId } = context.req.query()
    const found = askedOrders(context).filter((order) => matches(order, orderId, product))
    const all = found.flatMap((order) =>
      order.deliveries.map((delivery) => listedCard(order, delivery, placeOf(context))),
    )
    const start = Number(offset) - 1
    const end = start + Number(limit)
    const isSearch = 'product' in context.req.query()
    return context.json({
      success: true,
      result: {
        searchBarPlaceholder: 'busque por produto ou pedido',
        orders: {
          data: all.slice(start, end),
          _results: { nextPage: end < all.length ? `p${end + 1}` : '' },
        },
        ...(!all.length && (isSearch ? nothingFound : nothingYet(placeOf(context).brand))),
        ...(!isSearch && start === 0 && all.length > 9 && { tessik: notice }),
        ...(context.req.query('fennuMarketEnabled') === 'true' &&
          !!all.length &&
          start === 0 &&
          !isSearch && { fennu: market }),
      },
    })
  })
  .get('/order/:id', (context) => {
    const order = findOrder(context, context.req.param('id'))
    return order
      ? context.json({ success: true, result: detailOf(order, placeOf(context)) })
      : context.json(missing, 404)
  })
  .get('/order/:id/bank-slip', (context) => {
    const waiting = askedOrders(context).filter(
      ({ deliveries }) => deliveries[0]?.stage === 'WAITING_RELEASE',
    )
    const place = waiting.findIndex(({ id }) => id === context.req.param('id'))
    return context.json(slips[place] ?? { success: false })
  })
  .get('/voucher', (context) => {
    const { offset = '1', limit = '5' } = context.req.query()
    const person = personOf(context)!
    return context.json({
      success: true,
      result: voucherPage(context.var.world, person, Number(offset), Number(limit)),
    })
  })
  .put('/voucher', (context) => {
    const { sacId } = context.req.query()
    return context.json({ success: activateVoucher(context.var.world, personOf(context)!, sacId) })
  })
account.route('/', afterSales)
for (const path of ['/delivery-tracking', '/carrier-tracking']) {
  account.get(path, (context) => {
    const order = findOrder(context, context.req.query('orderId'))
    const delivery = order?.deliveries.find(({ id }) => id === context.req.query('deliveryId'))
    if (!order || !delivery) return context.json(missing, 404)
    const tracking = trackingOf(order, delivery, placeOf(context))
    return context.json({ success: true, result: { tracking } })
  })
}

function matches({ id, deliveries }: Order, orderId: string | undefined, text: string) {
  if (orderId) return id.includes(orderId)
  return deliveries.some(({ products }) => products.some(({ name }) => plain(name).includes(plain(text))))
}

/** The first bank slip can be paid and the second has expired. For any other, the bank doesn't answer. */
const slips = [
  {
    success: true,
    result: {
      paymentSlip: '34191.79001 01043.510047 91020.150008 5 98760000012990',
      barCode: '34195987600000129901790001043510049102015000',
    },
  },
  { success: true, result: { errorMessage: 'este boleto venceu' } },
]
const notice = { id: 'TESSIK', content: 'As entregas podem levar um dia a mais na semana do Natal.' }
const market = {
  id: 'FENNU',
  cardText: 'Procurando as compras do mercado?',
  buttonText: 'abrir o mercado',
  url: 'ovra://mercado',
}
const nothingFound = {
  title: 'Nenhum pedido encontrado',
  subtitle: 'Confira o número ou busque pelo nome do produto.',
  buttonText: 'ver todos os pedidos',
}
const nothingYet = (brand: string) => ({
  title: 'Você ainda não fez pedidos',
  subtitle: 'Quando comprar, acompanhe tudo por aqui.',
  buttonText: 'ver ofertas',
  href: `${brand}://home`,
})

/** The account area's back end. Its addresses name the brand, which the links in its answers need. */
export const accounts = backEnd()
  .get('/general-configs', ({ json, var: { origin, world } }) => json(testSessions(`${origin}${world.path}`)))
  .route('/', chatServices)
  .route('/:brand/merrowt-bff', chats)
  .route('/:brand/merrowt-bff', account)
