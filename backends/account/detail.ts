import { pictureOf } from '../catalogue/cells'
import { money } from '../catalogue/money'
import type { World } from '../world'
import { cardOf } from './card'
import { dayOf } from './dates'
import { piecesOf, type Bought, type Order } from './orders'

function amountsOf(products: Bought[]) {
  const cents = products.reduce((sum, product) => sum + product.units * product.cents, 0)
  const freight = cents > 30000 ? 0 : 1490
  return { products: cents, freight, total: cents + freight }
}

/** One order with its amounts, payment, address and deliveries. */
export function detailOf(order: Order, place: { world: World; origin: string; brand: string }) {
  const { id, placed, deliveries, payment, address, isPickUp } = order
  const products = deliveries.flatMap((delivery) => delivery.products)
  // A line is in several deliveries once some of its units were cancelled or returned.
  const lines = new Map(products.map((product) => [product.lineId, product])).values()
  const pieces = piecesOf(products)
  const { freight, ...amounts } = order.paid ?? amountsOf(products)
  return {
    id,
    subtitle: `Pedido *${id}* de *${dayOf(placed)}*`,
    images: [...lines].map((product) => ({ href: pictureOf(product, place.origin) })),
    summaries: {
      payment: {
        title: 'Forma de pagamento',
        sale: {
          name: pieces > 1 ? `${pieces} produtos` : '1 produto',
          description: `~${money(amounts.products)}~`,
        },
        freight: { name: 'Frete', description: freight ? `~${money(freight)}~` : 'grátis' },
        purchase: {
          name: amounts.total < amounts.products + freight ? 'Total com desconto' : 'Total',
          description: `~${money(amounts.total)}~`,
        },
        information: [payment],
      },
      address: address && {
        title: isPickUp ? 'Onde retirar' : 'Endereço de entrega',
        address: isPickUp ? `~${address.name}~ - ~${address.street}~` : `~${address.street}~`,
        number: address.number,
        neighborhood: `~${address.neighborhood}~`,
        city: `~${address.city}~`,
        state: `~${address.state}~`,
        zipCode: address.cep,
      },
    },
    session: {
      items: deliveries.map((delivery) => {
        const card = cardOf(order, delivery, place)
        // This is the page that the action would open.
        return { ...card, secondaryActions: card.secondaryActions.filter(({ id }) => id !== 'ORDER_DETAIL') }
      }),
    },
  }
}
