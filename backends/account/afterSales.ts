import { backEnd, type BackEndContext } from '../world'
import { caseOf } from './afterSalesCases'
import { recordOf } from './afterSalesRecord'
import { askedOrders, placeOf } from './asked'

type Entry = { id?: string; obj?: { deliveryId?: string } }
const no = { success: false }

/** An order's delivery, with what is special about the requests for it. */
function findDelivery(context: BackEndContext, id?: string) {
  for (const order of askedOrders(context)) {
    const place = order.deliveries.findIndex((delivery) => delivery.id === id)
    const delivery = order.deliveries[place]
    if (delivery) return { order, delivery, special: caseOf(order.age, place) }
  }
  return undefined
}

/** Cancellations, returns and exchanges. */
export const afterSales = backEnd()
  .get('/exchange', (context) => {
    const { deliveryId, actionId } = context.req.query()
    const found = findDelivery(context, deliveryId)
    if (!found) return context.json(no, 404)
    const result = [recordOf(found, actionId === 'CANCEL', placeOf(context))]
    return context.json({ success: true, result })
  })
  .get('/carrier-planning', (context) => {
    const { option, quantity } = context.req.query()
    const goal = option === 'EXCHANGE' ? 'troca' : 'devolução'
    return context.json({
      success: true,
      result: {
        id: 'CARRIER_EXCHANGE',
        label:
          Number(quantity) > 1
            ? 'Como você quer devolver os produtos?'
            : 'Como você quer devolver o produto?',
        hintCarrier: 'A coleta é gratuita e acontece em dia útil, das 8h às 18h.',
        buttonLabel: `solicitar ${goal}`,
        carrierOptions: [
          { id: 'COLETA', label: 'Buscar no meu endereço', obj: { type: 'COLETA' } },
          { id: 'POSTAGEM', label: 'Levar a uma agência de postagem', obj: { type: 'POSTAGEM' } },
          { id: 'REVERSA_LOJA', label: 'Entregar em uma loja', obj: { type: 'REVERSA_LOJA' } },
        ],
      },
    })
  })
  .post('/instance', async (context) => {
    const entries = await context.req.json<Entry[]>()
    const found = findDelivery(context, entries[0]?.obj?.deliveryId)
    const answer = found?.special.answer
    if (!found || answer === 'refuses') return context.json(no)
    if (answer === 'fails') return context.json(no, 500)
    if (answer === 'waits') await new Promise((resolve) => setTimeout(resolve, 5000))
    found.delivery.isReturn = entries[0]?.id === 'RETURN'
    found.delivery.changed = context.var.world.time()
    found.delivery.stage = entries[0]?.id === 'CANCEL' ? 'CANCELLED' : 'EXCHANGE_INCLUDED'
    return context.json({ success: true })
  })
  .get('/exchange-notification', (context) => {
    const { orderId, deliveryId } = context.req.query()
    const found = findDelivery(context, deliveryId)
    if (!found || context.req.query('token') !== context.req.header('token')) return context.json(no, 404)
    const { products, isReturn } = found.delivery
    return context.json({
      success: true,
      result: {
        messageTitle: isReturn ? 'Sua devolução está a caminho' : 'Sua troca está a caminho',
        messageInstructions: [
          `Coloque *~${products[0]?.name}~* na embalagem original, com todos os acessórios.`,
          'Cole a etiqueta que enviamos por e-mail do lado de fora da caixa.',
          `Assim que recebermos o pacote, ${isReturn ? 'devolvemos o dinheiro' : 'enviamos o novo produto'}.`,
        ],
        buttonBackTitle: 'fechar',
        buttonChatTitle: 'falar com a loja',
        buttonChatHref: `?orderId=${orderId}&deliveryId=${deliveryId}`,
      },
    })
  })
