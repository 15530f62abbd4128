import { dailyOffers, hotOffer } from './dailyOffers'
import { productComposition } from './product_page/composition'
import { tvOffers } from './tvOffers'
import { endOfDay, finalDate } from './publications/finalDate'
import { backEnd } from './world'

/** Pages composed of blocks and the products that they show: a product's own, the offers on television and of the day. */
export const composition = backEnd()
  .route('/', productComposition)
  .get('/tvoffer', (context) => context.json(tvOffers(context.var.origin)))
  .get('/defer-app/home', (context) => {
    const { origin, world } = context.var
    return context.json({
      tessikData: { component: { timeLeft: endOfDay(world) } },
      products: dailyOffers(context.req.query('sitepage') ?? '', origin),
    })
  })
  .get('/url-app/home', (context) => {
    const { world } = context.var
    const timer = {
      _id: 'offers-timer',
      type: 'progress-bar-timer',
      startDate: finalDate(world, -10),
      finalDate: endOfDay(world),
      mainText: 'as ofertas terminam em',
      firstText: 'só hoje',
      lastText: 'últimas horas',
    }
    return context.json({ components: { contenttop1: timer } })
  })
  .get('/url-app/:sitePage', (context) => {
    const { origin, world } = context.var
    return context.json({
      components: { contenttop1: hotOffer(world, origin) },
      products: dailyOffers(context.req.param('sitePage'), origin),
    })
  })
