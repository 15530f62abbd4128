import { pictureOf } from '../catalogue/cells'
import { dayOf, hourOf } from './dates'
import type { World } from '../world'
import { piecesOf, type Delivery, type Order } from './orders'
import { isPaid, isSent, reachedBy, stages } from './stages'

/** What the carrier tells of a delivery: as far as it has come, and nothing that is still to happen. */
export function trackingOf({ placed }: Order, delivery: Delivery, { origin, world }: Place) {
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
    item: {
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
                description: 'Em transporte',
                steps: [step(9, 'saiu do centro de distribuição'), step(20, 'chegou à sua cidade')],
              },
            ]
          : []),
        {
          id: 'DELIVERED',
          status: isCancelled ? 'CANCELED' : isOver ? 'DONE' : 'TODO',
          description: isCancelled ? 'Entrega cancelada' : isOver ? 'Entregue' : 'Entrega',
          steps: [
            isOver ? step(end, isCancelled ? 'o pedido foi cancelado' : 'recebido na portaria') : awaited,
          ],
        },
      ],
    },
  }
}
type Place = { origin: string; world: World }

const awaited = { date: '', name: '', description: 'avisamos quando sair para entrega' }
