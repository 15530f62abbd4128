import { ordersOf } from './account/orders'
import { pictureOf } from './catalogue/cells'
import { money } from './catalogue/money'
import { discounted, findProduct, type Product } from './catalogue/products'
import { findPerson, type Person } from './people'
import { topFavourites } from './wishlist'
import { backEnd, type World } from './world'

type Message = {
  _id: string
  title: string
  message: string
  notificationDate: string
  status: 'read' | 'unread'
  image?: string
  deepLink?: string
}

type News = [title: string, message: string, picture?: string, link?: string]

const shortName = ({ kind, maker, line }: Product) => `${kind.label} ${maker} ${line}`
const television = discounted.find(({ kind }) => kind.id === 'tvs')!

/** What the shop writes to a customer, of the same orders, favourites and prices that the app shows. */
function newsOf(world: World, person: Person, origin: string): News[] {
  const ordered = ordersOf(world, person)[0]?.deliveries[0]?.products[0]
  const [cheaper] = topFavourites(world, person.customerId, origin)
  const favourite = cheaper && findProduct(cheaper.prodId)
  const { id, centsBefore = 0, cents, installments } = television
  return [
    [
      'Seu pedido saiu para entrega',
      `${ordered ? shortName(ordered) : 'Sua compra'} está a caminho. Acompanhe pelo app.`,
      ordered && pictureOf(ordered, origin),
      'orders',
    ],
    [
      `Oferta: ${shortName(television)}`,
      `De ${money(centsBefore)} por ${money(cents)} em até ${installments}x sem juros.`,
      pictureOf(television, origin),
      `produto/${id}`,
    ],
    [
      'Seu carrinho espera por você',
      'O que você escolhe fica guardado até a próxima visita.',
      `${origin}/pictures/bag/d13b3b.svg`,
      'cart',
    ],
    ['Cupom de R$ 30 liberado', 'Use o cupom VOLTE30 em compras acima de R$ 199. Válido por 3 dias.'],
    [
      'Baixou de preço!',
      favourite
        ? `${shortName(favourite)}, da sua lista, está ${cheaper.favoriteDiscount}% mais barato.`
        : 'Há produtos da sua lista mais baratos do que antes.',
      favourite && pictureOf(favourite, origin),
      'favorites',
    ],
    [
      'Avalie sua compra',
      'Conte o que achou do Livro A Casa do Farol e ajude outros leitores.',
      `${origin}/pictures/book/2f9e6b.svg`,
    ],
    [
      'Semana da Casa',
      'Sofás, mesas e guarda-roupas com até 40% de desconto e montagem inclusa.',
      `${origin}/pictures/sofa/8a9099.svg`,
      'navigation/hotsite/semana-da-casa',
    ],
    ['Sua assinatura renova amanhã', 'Continue com frete grátis ilimitado em milhares de produtos.'],
  ]
}

const messagesOf = (world: World, brand: string, person: Person, origin: string) =>
  world.keep(`inbox:${brand}:${person.customerId}`, (): Message[] => {
    const news = person.isRegular ? newsOf(world, person, origin) : []
    return Array.from({ length: person.isRegular ? 23 : 0 }, (_, index) => {
      const [title, message, picture, link] = news[index % news.length] ?? ['', '']
      return {
        _id: `m${index + 1}`,
        title,
        message,
        notificationDate: world.time(-3 - index * 19).toISOString(),
        status: index < 4 ? 'unread' : 'read',
        image: picture,
        deepLink: link && `${brand}://${link}`,
      }
    })
  })

/** Customers' messages, newest first; offsets count from 1. Each brand has its own, since their links open in its app. */
export const inbox = backEnd()
  .get('/:brand/customer/:id/notification', (context) => {
    const { token, limit = '10', offset = '1' } = context.req.query()
    const person = findPerson(context.req.param('id'), token)
    if (!person) return context.json({ error: 'Não autorizado' }, 401)
    const messages = messagesOf(context.var.world, context.req.param('brand'), person, context.var.origin)
    const start = Math.max(0, Number(offset) - 1)
    return context.json({
      messages: messages.slice(start, start + Number(limit)),
      _result: { total: messages.length },
    })
  })
  .put('/:brand/customer/:id/notification/:message', async (context) => {
    const person = findPerson(context.req.param('id'), context.req.query('token'))
    const messages = person
      ? messagesOf(context.var.world, context.req.param('brand'), person, context.var.origin)
      : []
    const message = messages.find(({ _id }) => _id === context.req.param('message'))
    if (!message) return context.json({ error: 'Não encontrada' }, 404)
    message.status = (await context.req.json<Pick<Message, 'status'>>()).status
    return context.json(message)
  })
