import { pictureOf } from '../catalogue/cells'
import { dayOf } from './card'
import type { Delivery, Order } from './orders'
import { stages } from './stages'

/** What the carrier tells of a delivery. */
export function trackingOf({ placed }: Order, { id, products, stage, changed }: Delivery, origin: string) {
  const moment = (hours: number) => new Date(placed.getTime() + hours * 3_600_000)
  const step = (hours: number, description: string) => ({
    date: dayOf(moment(hours)),
    name: `${String(moment(hours).getHours()).padStart(2, '0')}h00`,
    description,
  })
  const isOver = stages[stage].step === 3
  const isCancelled = stage === 'CANCELLED'
  const end = isCancelled && changed ? (changed.getTime() - placed.getTime()) / 3_600_000 : 36
  return {
    description: products.length > 1 ? `${products.length} produtos nesta entrega` : `~${products[0]?.name}~`,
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
          description: 'Pedido aprovado',
          steps: [step(0, 'recebemos seu pedido'), step(2, 'pagamento aprovado')],
        },
        {
          id: 'SENT',
          status: 'DONE',
          description: 'Em transporte',
          steps: [step(9, 'saiu do centro de distribuição'), step(20, 'chegou à sua cidade')],
        },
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

const awaited = { date: '', name: '', description: 'avisamos quando sair para entrega' }
