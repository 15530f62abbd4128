import { pictureOf } from '../catalogue/cells'
import type { World } from '../world'
import { dayOf } from './dates'
import { arrivalOf, piecesOf, promisedFor, type Bought, type Delivery, type Order } from './orders'
import { named, stages, timelineOf, type StageName } from './stages'

type Place = { world: World; origin: string; brand: string }

/** One delivery of an order, as the list and the order's own page show it. */
export function cardOf(order: Order, delivery: Delivery, place: Place) {
  const { stage, products, id: deliveryId, isReturn } = delivery
  const { kind, says, short } = stages[stage]
  const [product] = products
  const pieces = piecesOf(products)
  const isWaiting = stage === 'WAITING_RELEASE'
  return {
    id: kind,
    orderId: order.id,
    deliveryId,
    orderlineId: product?.lineId,
    name: `~${product?.name}~`,
    title: named(short, isReturn),
    description: withDates(named(says, isReturn), order, delivery, place.world),
    label: pieces > 1 ? `${pieces} produtos` : undefined,
    images: products.map((one) => ({
      href: pictureOf(one, place.origin),
      resource: { href: `${place.brand}://produto/${one.id}` },
    })),
    tagList: tagsOf(order, delivery),
    actualEvent: stage,
    timeline: timelineOf(delivery, order.isPickUp),
    mainAction: isWaiting ? bankSlip(order) : stage === 'IMPORTANT_INFO' ? onSite(order) : undefined,
    o2OPasswd: stage === 'PICKUP_READY' ? { showText: 'senha para retirar: 4821' } : undefined,
    secondaryActions: actionsOf(order, delivery),
  }
}

const bankSlip = ({ id }: Order) => ({
  id: 'BARCODE_RECOVER',
  name: 'copiar código do boleto',
  actionNameSuccess: 'código copiado',
  actionNameError: 'não deu certo, tentar de novo',
  resource: { href: `/${id}/bank-slip` },
})
const onSite = ({ id }: Order) => ({
  id: 'CONFIRM_ADDRESS',
  name: 'conferir endereço',
  resource: { type: 'URL', href: `https://loja.example/pedidos/${id}/endereco` },
})

function tagsOf({ isPickUp }: Order, { stage, products }: Delivery) {
  if (stage === 'PICKUP_READY') return [{ id: 'PICKUP', text: 'retire hoje na loja' }]
  if (isPickUp && stages[stage].step < 3) return [{ id: 'ENTREGA_LOJA_1P', text: 'retire na loja' }]
  if (products[0]?.condition === 'INTERNATIONAL') return [{ id: 'XBORDER', text: 'entrega internacional' }]
  return products[0]?.condition === 'USED' ? [{ id: 'USED_3P', text: 'produto usado' }] : []
}

function actionsOf(order: Order, { id: deliveryId, stage, products }: Delivery) {
  const { id: orderId } = order
  const path = `/orders/${orderId}`
  const query = `?orderId=${orderId}&deliveryId=${deliveryId}`
  const change = changeOf(stage)
  const action = (id: string, name: string, href: string, type?: string) => ({
    id,
    name,
    orderId,
    resource: { href, type },
  })
  return [
    action('ORDER_DETAIL', 'ver pedido', `${path}/tracking`),
    ...(stages[stage].step > 1
      ? [action('DELIVERY_TRACKING', 'rastrear', `${path}/delivery-tracking${query}`)]
      : []),
    action('CHAT', 'falar com a loja', `${path}/chat-off${query}`),
    ...(stages[stage].kind === 'DONE' && stage !== 'CANCELLED'
      ? [action('INVOICE', 'nota fiscal', `https://loja.example/pedidos/${orderId}/nota`, 'URL')]
      : []),
    ...(stage === 'WAITING_RELEASE' ? [{ ...bankSlip(order), orderId }] : []),
    ...products.flatMap((product) => {
      if (!change) return []
      const { lineId } = product
      const name = products.length > 1 ? `${change.name} ~${shortNameOf(product)}~` : change.name
      const href = `${path}/${change.part}${query}&orderlineId=${lineId}&actionId=${change.id}`
      return [action(change.id, name, href)]
    }),
  ]
}

/** A short name such as "Smartphone Nova 12 Azul", which tells a product from the others in its parcel. */
const shortNameOf = ({ kind, line, name }: Bought) =>
  [kind.label, line, ...name.split(' - ').slice(1)].join(' ')

/** What a customer who doesn't want a product any more can do: cancel, exchange, or read how to send it back. */
function changeOf(stage: StageName) {
  if (stage === 'CANCELLED') return undefined
  if (stage === 'EXCHANGE_INCLUDED')
    return { id: 'NOTIFICATION', name: 'como devolver', part: 'exchange-notification' }
  if (stages[stage].step === 3) return { id: 'EXCHANGE', name: 'trocar ou devolver', part: 'exchange' }
  return { id: 'CANCEL', name: 'cancelar', part: 'cancel' }
}

const withDates = (text: string, order: Order, { changed }: Delivery, world: World) =>
  text
    .replace('{soon}', dayOf(promisedFor(order, world)))
    .replace('{done}', dayOf(changed ?? arrivalOf(order)))
