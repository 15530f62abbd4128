import { pictureOf } from '../catalogue/cells'
import { dayOf, hourOf } from './dates'
import type { World } from '../world'
import { piecesOf, type Delivery, type Order } from './orders'
import { isPaid, isSent, reachedBy, stages } from './stages'

/** The carrier's tracking of a delivery, up to the stage that it has reached. */
export function trackingOf(order: Order, delivery: Delivery, { origin, world }: Place) {
  const { placed, isPickUp, address } = order
  const words = isPickUp ? inStore : atHome
  const { id, products, stage, changed } = delivery
  const isOver = stages[stage].step === 3
  const isCancelled = stage === 'CANCELLED'
  const reached = reachedBy(delivery)
  const last = (isCancelled && changed) || world.time()
  const step = (hours: number, description: string) => {
    const moment = new Date(Math.min(placed.getTime() + hours * 3_600_000, last.getTime()))
    return {
      date: dayOf(moment),
      name: hourOf(moment),
      description,
    }
  }
  const end = isCancelled && changed ? (changed.getTime() - placed.getTime()) / 3_600_000 : 36
  const pieces = piecesOf(products)
  return {
    description: pieces > 1 ? `${pieces} produtos nesta entrega` : `~${products[0]?.name}~`,
    images: products.map((product) => ({ href: pictureOf(product, origin) })),
    item: isPickUp
      ? { name: `~*${address?.name}*~`, description: `~pedido *${order.id}*~`, label: 'retirada na loja' }
      : {
          name: '~Transportadora *Rota Certa*~',
          description: `~código *RC${id}BR*~`,
          label: 'entrega padrão',
        },
    timeline: {
      events: [
        {
          id: 'APPROVED',
          status: 'DONE',
          description: isPaid(reached) ? 'Pedido aprovado' : 'Pedido recebido',
          steps: [
            step(0, 'recebemos seu pedido'),
            ...(isPaid(reached) ? [step(2, 'pagamento aprovado')] : []),
          ],
        },
        ...(isSent(reached)
          ? [
              {
                id: 'SENT',
                status: 'DONE',
                description: words.sent,
                steps: words.steps.map(([hours, text]) => step(hours, text)),
              },
            ]
          : []),
        {
          id: 'DELIVERED',
          status: isCancelled ? 'CANCELED' : isOver ? 'DONE' : 'TODO',
          description: isCancelled ? words.cancelled : isOver ? words.done : words.goal,
          steps: [
            isOver
              ? step(end, isCancelled ? 'o pedido foi cancelado' : words.end)
              : { date: '', name: '', description: words.awaited },
          ],
        },
      ],
    },
  }
}
type Place = { origin: string; world: World }

type Words = Record<'sent' | 'goal' | 'awaited' | 'done' | 'end' | 'cancelled', string> & {
  /** The events on the way, each with the hours since the order. */
  steps: [hours: number, text: string][]
}
const atHome: Words = {
  sent: 'Em transporte',
  steps: [
    [9, 'saiu do centro de distribuição'],
    [20, 'chegou à sua cidade'],
  ],
  goal: 'Entrega',
  awaited: 'avisamos quando sair para entrega',
  done: 'Entregue',
  end: 'recebido na portaria',
  cancelled: 'Entrega cancelada',
}
const inStore: Words = {
  sent: 'Na loja',
  steps: [[3, 'pronto para retirar']],
  goal: 'Retirada',
  awaited: 'leve um documento com foto e o número do pedido',
  done: 'Retirado',
  end: 'entregue no balcão da loja',
  cancelled: 'Retirada cancelada',
}
