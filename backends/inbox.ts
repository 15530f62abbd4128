import { findPerson, type Person } from './people'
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

const news: [title: string, message: string, picture?: string, link?: string][] = [
  [
    'Seu pedido saiu para entrega',
    'O Smartphone Zelmo Nova 12 está a caminho. Acompanhe pelo app.',
    'phone/2b2d33',
    'orders',
  ],
  [
    'Oferta do dia: Smart TV 50" 4K',
    'Só até meia-noite: de R$ 2.899,90 por R$ 2.199,90 em até 10x sem juros.',
    'tv/2b2d33',
    'produto/1292000',
  ],
  [
    'Sua compra está esperando',
    'A Fritadeira sem Óleo Pratika que você escolheu está com frete grátis.',
    'fryer/d13b3b',
    'cart',
  ],
  ['Cupom de R$ 30 liberado', 'Use o cupom VOLTE30 em compras acima de R$ 199. Válido por 3 dias.'],
  [
    'Baixou de preço!',
    'O Tênis Veloce Runner 3 da sua lista está 25% mais barato.',
    'shoe/2f6fd0',
    'favorites',
  ],
  ['Avalie sua compra', 'Conte o que achou do Livro A Casa do Farol e ajude outros leitores.', 'book/2f9e6b'],
  [
    'Semana da Casa',
    'Sofás, mesas e guarda-roupas com até 40% de desconto e montagem inclusa.',
    'sofa/8a9099',
    'navigation/categoria/moveis',
  ],
  ['Sua assinatura renova amanhã', 'Continue com frete grátis ilimitado em milhares de produtos.'],
]

const messagesOf = (world: World, brand: string, { customerId, isRegular }: Person, origin: string) =>
  world.keep(`inbox:${brand}:${customerId}`, (): Message[] =>
    Array.from({ length: isRegular ? 23 : 0 }, (_, index) => {
      const [title, message, picture, link] = news[index % news.length] ?? ['', '']
      return {
        _id: `m${index + 1}`,
        title,
        message,
        notificationDate: world.time(-3 - index * 19).toISOString(),
        status: index < 4 ? 'unread' : 'read',
        image: picture && `${origin}/pictures/${picture}.svg`,
        deepLink: link && `${brand}://${link}`,
      }
    }),
  )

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
