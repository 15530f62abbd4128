import { orderSubscription, subscriptionOrder } from './account/orderSubscription'
import type { Order } from './account/orders'
import { primeYear } from './catalogue/products'
import { findPerson, personOf, type Person } from './people'
import { backEnd, type World } from './world'

/** The price of a year, in cents. */
export const primeFee = primeYear.cents

/** The order by which a customer subscribed; long-standing subscribers have none. */
const joinedBy = (world: World, id?: string) => {
  const person = personOf(id)
  return person && subscriptionOrder(world, person)
}

export const isSubscriber = (world: World, id?: string) =>
  Boolean(personOf(id)?.isPrime || joinedBy(world, id))
export const mayTryPrime = (id?: string) => Boolean(personOf(id)?.mayTryPrime)

/** Takes a customer into the programme, on trial if they may try it. */
export function subscribe(world: World, person: Person) {
  const { customerId } = person
  if (!isSubscriber(world, customerId))
    orderSubscription(world, person, mayTryPrime(customerId) ? 0 : primeFee)
}

const isTrial = (order?: Order) => order?.paid?.total === 0

/** Whether a customer is in the programme, may try it or may buy it. */
export const primeStatus = (world: World, id?: string) =>
  isSubscriber(world, id) ? 'ASSINANTE' : mayTryPrime(id) ? 'ASSINATURA_TRIAL' : 'ASSINATURA'

const day = 24

/** The subscription programme: who is in it, until when, and what is left of its benefits. */
export const subscription = backEnd()
  .get('/customer-prime/:id', (context) => {
    const { world } = context.var
    const id = context.req.param('id')
    if (!isSubscriber(world, id)) return context.json({ error: 'Sem assinatura' }, 404)
    const order = joinedBy(world, id)
    const isCancelled = order?.deliveries.every(({ stage }) => stage === 'CANCELLED')
    const start = order?.placed ?? world.time(-200 * day)
    const days = isTrial(order) ? 30 : 365
    return context.json({
      startDate: start.toISOString(),
      expiration: new Date(start.getTime() + (days * day + 1) * 3_600_000).toISOString(),
      orderId: order?.id ?? '02-5540913',
      benefits: [{ name: 'xp', limit: 10, used: order ? 0 : 3 }],
      _warnings: isCancelled ? [{ code: 'TRIAL_RENOVATION_CANCELED' }] : [],
    })
  })
  .get('/customer-prime/:id/subscription', (context) => {
    const { world } = context.var
    const id = context.req.param('id')
    const primeType = isTrial(joinedBy(world, id)) ? 'TRIAL' : 'STANDARD'
    return context.json({
      subscriptions: isSubscriber(world, id) ? [{ status: 'ACTIVE', primeType }] : [],
    })
  })
  .on(['GET', 'POST'], ['/customer-prime/:id/snapshot', '/customer-prime/:id'], (context) => {
    const { world } = context.var
    const id = context.req.param('id')
    const person = findPerson(id, context.req.header('access-token'))
    if (!person) return context.json({ error: 'Não autorizado' }, 401)
    if (context.req.method === 'POST') subscribe(world, person)
    return context.json({ status: primeStatus(world, id), price: primeFee / 100 })
  })
  /** The site's order form. Apps show it in a web view, and it messages them once the customer has subscribed. */
  .on(['GET', 'POST'], '/simple-basket/prime', (context) => {
    const { customerId = '', customerToken } = context.req.query()
    const person = findPerson(customerId, customerToken)
    if (!person) return context.html(subscriptionPage('<h1>Entre na sua conta para assinar</h1>'), 401)
    const { world } = context.var
    if (context.req.method === 'GET')
      return context.html(subscriptionPage(offers[primeStatus(world, customerId)]))
    subscribe(world, person)
    return context.html(subscriptionPage('<h1>Pronto, você já é prime!</h1>' + tellApp))
  })

const offers = {
  ASSINANTE: '<h1>Você já é prime!</h1>',
  ASSINATURA: `<h1>Frete grátis ilimitado por 1 ano</h1>
<p>Compre quantas vezes quiser: a entrega fica por nossa conta.</p>
<form method="post"><button>Assinar por R$ 79,90</button></form>`,
  ASSINATURA_TRIAL: `<h1>Frete grátis ilimitado por 30 dias</h1>
<p>Compre quantas vezes quiser: a entrega fica por nossa conta.</p>
<p>Depois, R$ 79,90 por ano. Você cancela quando quiser.</p>
<form method="post"><button>Experimentar por 30 dias</button></form>`,
}
const tellApp = `<script>
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage('SUBSCRIPTION_SUCCEEDED')
  else parent.postMessage('SUBSCRIPTION_SUCCEEDED', '*')
</script>`

const subscriptionPage = (body: string) => `<!doctype html><html lang="pt-BR"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Assinatura prime</title>
<style>
  body { margin: 0; padding: 72px 24px 24px; font: 16px/1.5 Roboto, Helvetica, Arial, sans-serif; color: #333; text-align: center }
  h1 { font-size: 22px; line-height: 1.3 }
  button { width: 100%; height: 48px; border: 0; border-radius: 4px; background: #e60014; color: white; font: inherit; font-weight: bold }
</style>${body}</html>`
