import { personOf } from './people'
import { backEnd } from './world'

const isSubscriber = (id: string) => personOf(id)?.isPrime
const day = 24

/** The subscription programme: who is in it, until when, and what is left of its benefits. */
export const subscription = backEnd()
  .get('/customer-prime/:id', (context) => {
    if (!isSubscriber(context.req.param('id'))) return context.json({ error: 'Sem assinatura' }, 404)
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
      subscriptions: isSubscriber(context.req.param('id'))
        ? [{ status: 'ACTIVE', primeType: 'STANDARD' }]
        : [],
    }),
  )
