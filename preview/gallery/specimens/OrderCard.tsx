/*
 * Builds orders with a single delivery each and shows them as cards, with the state expressed
 * through the message and the dates present.
 */
import { OrderCard } from '../../../src/content_blocks'
import type { LastDelivery } from '../../../src/core/api'
import type { Specimens } from '../specimen'

/**
 * Five products are the ceiling for `count` below; a larger number would still give five lines.
 */
const products = ['phone/2f6fd0', 'coffee/c62828', 'book/f2c14e', 'sofa/8a4b2f', 'bike/2a8c4a'].map(
  (picture, index) => ({ productId: `12910${index}`, images: [{ big: `/pictures/${picture}.svg` }] }),
)
/**
 * `delivery` is spread last, so a state could also replace the order date or the lines.
 */
const order = (delivery: LastDelivery, count = 1, orderId = '02-7718220') => (
  <OrderCard
    order={{
      orderId,
      deliveries: [{ orderDate: '17/12/2026', orderLines: products.slice(0, count), ...delivery }],
    }}
    style={{ backgroundColor: 'white', marginHorizontal: 12 }}
  />
)
const paid = { message: 'Pagamento aprovado', deliveryPromissedDate: '26/12/2026' }
/**
 * Each state extends the one before and replaces its message, so a delivered order still carries
 * the promised and the sent date.
 */
const sent = { ...paid, message: 'Em transporte', sentDate: '19/12/2026' }
const there = { ...sent, message: 'Seu pedido chegou', deliveredDate: '23/12/2026' }

/** A customer's last order in each of its states. */
export const specimens: Specimens = {
  'something is wrong': order({ message: 'O entregador não achou o endereço', warning: 'endereço' }),
  'waits for its payment': order({ message: 'Aguardando pagamento' }),
  paid: order(paid),
  'paid, two products': order(paid, 2),
  'on its way': order(sent),
  'on its way, three products': order(sent, 3),
  delivered: order(there),
  'delivered, five products': order(there, 5),
}
