import { products } from './catalogue/products'
import { backEnd } from './world'

const titles = [
  'Recomendados para você',
  'Quem viu, comprou',
  'Vistos recentemente',
  'Inspirados nas suas compras',
]

/** The recommendation vendor: a shelf of products for each placement. */
export const recommendations = backEnd()
  .get('/rrserver/api/rrPlatform/recsForPlacements', (context) => {
    const { world, origin } = context.var
    const names = (context.req.query('placements') ?? '').split('|').filter(Boolean)
    return context.json({
      placements: names.map((placement, place) => ({
        placement,
        strategyName: 'PurchaseHistory',
        strategyMessage: titles[place % titles.length],
        recommendedProducts: Array.from({ length: 9 }, (_, index) => {
          const id = products[(place * 37 + index * 23) % products.length]?.id
          const sponsored = index === 2
          return sponsored
            ? {
                id,
                clickTrackingURL: `${origin}${world.path}/recommendations/click/${id}`,
                queryString: `chave=rr_${id}`,
              }
            : { id }
        }),
      })),
    })
  })
  .get('/click/:id', (context) => context.body(null, 204))
