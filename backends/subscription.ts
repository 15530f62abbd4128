import { findPerson, personOf } from './people'
import { backEnd, type World } from './world'

/** What a year costs, in cents. */
export const primeFee = 7990
const joined = (world: World) => world.keep('subscribers', () => new Set<string>())

export const isSubscriber = (world: World, id = '') => Boolean(personOf(id)?.isPrime) || joined(world).has(id)
export const mayTryPrime = (id?: string) => Boolean(personOf(id)?.mayTryPrime)

/** Whether a customer is in the programme, may try it or may buy it. */
export const primeStatus = (world: World, id?: string) =>
  isSubscriber(world, id) ? 'ASSINANTE' : mayTryPrime(id) ? 'ASSINATURA_TRIAL' : 'ASSINATURA'

const day = 24

/** The subscription programme: who is in it, until when, and what is left of its benefits. */
export const subscription = backEnd()
  .get('/customer-prime/:id', (context) => {
    if (!isSubscriber(context.var.world, context.req.param('id')))
      return context.json({ error: 'Sem assinatura' }, 404)
    return context.json({
      startDate: context.var.world.time(-200 * day).toISOString(),
      expiration: context.var.world.time(165 * day).toISOString(),
      orderId: '02-5540913',
      benefits: [{ name: 'xp', limit: 10, used: 3 }],
      _warnings: [],
    })
  })
  .get('/customer-prime/:id/subscription', (context) =>
    context.json({
      subscriptions: isSubscriber(context.var.world, context.req.param('id'))
        ? [{ status: 'ACTIVE', primeType: 'STANDARD' }]
        : [],
    }),
  )
  .on(['GET', 'POST'], ['/customer-prime/:id/snapshot', '/customer-prime/:id'], (context) => {
    const { world } = context.var
    const id = context.req.param('id')
    if (!findPerson(id, context.req.header('access-token')))
      return context.json({ error: 'Não autorizado' }, 401)
    if (context.req.method === 'POST') joined(world).add(id)
    return context.json({ status: primeStatus(world, id), price: primeFee / 100 })
  })
