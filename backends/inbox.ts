import { ordersOf } from './account/orders'
import { pictureOf } from './catalogue/cells'
import { money } from './catalogue/money'
import { discounted, findProduct, products, type Product } from './catalogue/products'
import { findPerson, type Person } from './people'
import { listsOf } from './wishlist/lists'
import { backEnd, type World } from './world'

type Message = {
  _id: string
  title: string
  message: string
  notificationDate: string
  status: 'read' | 'unread'
  image?: string
  deepLink: string
}

type News = {
  title: string
  message: string
  about?: Product | string
  link: string
  /** About the customer's own products: sent once, and only if there is such a product. */
  isOwn?: boolean
}

/** News that match the customer's orders, the saved products and the shop's prices. */
function newsFor(world: World, person: Person, origin: string): News[] {
  const deliveries = ordersOf(world, person).flatMap(({ deliveries }) => deliveries)
  const sentOut = deliveries.find(({ stage }) => stage === 'WAITING_DELIVERY')
  const bought = deliveries.find(({ stage }) => stage === 'DELIVERED')?.products[0]
  const saved = listsOf(world, person.customerId, origin).flatMap(({ products }) => products)
  const cheaper = saved.map(({ sku }) => findProduct(sku)).find((product) => product?.centsBefore)
  const television = discounted.find(({ kind }) => kind.picture === 'tv')
  const sent = products.find(({ kind, freeShipping }) => kind.picture === 'fryer' && freeShipping)
  const news: News[] = [
    {
      title: 'Seu pedido saiu para entrega',
      message: `A caminho: ${nameOf(sentOut?.products[0])}. Acompanhe pelo app.`,
      about: sentOut?.products[0],
      link: 'orders',
      isOwn: true,
    },
    {
      title: 'Uma TV nova por menos',
      message: `${nameOf(television)}: de ${money(television?.centsBefore ?? 0)} por ${money(television?.cents ?? 0)}.`,
      about: television,
      link: `produto/${television?.id}`,
    },
    {
      title: 'Frete grátis na cozinha',
      message: `${nameOf(sent)} chega na sua casa sem custo de entrega.`,
      about: sent,
      link: `produto/${sent?.id}`,
    },
    {
      title: 'Cupom de R$ 30 liberado',
      message: 'Use o cupom VOLTE30 em compras a partir de R$ 199. Válido por 3 dias.',
      link: 'navigation/hotsite/cupons-e-ofertas',
    },
    {
      title: 'Baixou de preço!',
      message: `${nameOf(cheaper)}, da sua lista, está mais barato.`,
      about: cheaper,
      link: 'favorites',
      isOwn: true,
    },
    {
      title: 'Avalie sua compra',
      message: `Conte o que achou e ajude outros clientes: ${nameOf(bought)}.`,
      about: bought,
      link: `produto/${bought?.id}?routeName=avaliacao`,
      isOwn: true,
    },
    {
      title: 'Semana da Casa',
      message: 'Sofás, mesas e guarda-roupas com até 40% de desconto e montagem inclusa.',
      about: 'sofa/8a9099',
      link: 'navigation/categoria/moveis',
    },
    {
      title: 'Você tem vales para usar',
      message: 'Veja na sua conta quanto vale cada um, e até quando.',
      link: 'vouchers',
    },
  ]
  return news.filter(({ isOwn, about }) => !isOwn || about)
}

const nameOf = (product?: Product) => product?.name.split(' - ')[0] ?? ''

const messagesOf = (world: World, brand: string, person: Person, origin: string) =>
  world.keep(`inbox:${brand}:${person.customerId}`, (): Message[] => {
    const news = person.isRegular ? newsFor(world, person, origin) : []
    const ofShop = news.filter(({ isOwn }) => !isOwn)
    return Array.from({ length: news.length && 23 }, (_, index) => {
      const { title, message, about, link } = news[index] ?? ofShop[index % ofShop.length]!
      return {
        _id: `m${index + 1}`,
        title,
        message,
        notificationDate: world.time(-3 - index * 19).toISOString(),
        status: index < 4 ? 'unread' : 'read',
        image:
          typeof about === 'object' ? pictureOf(about, origin) : about && `${origin}/pictures/${about}.svg`,
        deepLink: `${brand}://${link}`,
      }
    })
  })

/** Customers' messages, newest first; offsets count from 1. Each brand has its own, since links open in its app. */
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
