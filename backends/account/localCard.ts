import { sellers } from '../catalogue/sellers'
import { cardOf } from './card'
import type { Delivery, Order } from './orders'

type Place = Parameters<typeof cardOf>[2]

/** A delivery as the list of orders shows it. Orders of local stores have a small card of their own. */
export const listedCard = (order: Order, delivery: Delivery, place: Place) =>
  order.isLocal ? localCard(order, delivery, place) : cardOf(order, delivery, place)

function localCard({ id, placed }: Order, delivery: Delivery, { origin, brand }: Place) {
  const isCancelled = delivery.stage === 'CANCELLED'
  const seller = sellers[isCancelled ? 1 : 2]
  return {
    orderId: id,
    deliveryId: delivery.id,
    simpleCard: {
      id: isCancelled ? 'CANCEL' : 'DELIVERED',
      eta: {
        description: isCancelled ? 'Cancelado em' : 'Entregue às',
        date: placed.toISOString(),
        showAsHour: !isCancelled,
      },
      beam: isCancelled
        ? { message: 'pedido cancelado', color: '#DA1E28' }
        : { message: 'entregue por uma loja perto de você' },
      orderId: id,
      seller: {
        category: 'loja do bairro',
        name: seller?.name,
        image: `${origin}/pictures/logos/${brand}/marketplace/logo/grande/${seller?.id}.jpg`,
      },
      secondaryActions: [
        { name: 'ver entrega', resource: { href: `https://entregas.example/${delivery.id}` } },
      ],
    },
  }
}
