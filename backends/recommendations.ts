import { products } from './catalogue/products'
import { sampleProducts } from './catalogue/samples'
import { backEnd } from './world'

const titles = [
  'Recomendados para você',
  'Quem viu, comprou',
  'Vistos recentemente',
  'Inspirados nas suas compras',
]

/** For this segment one of the shelves is missing, as for customers with few purchases. */
const shy = 's-casa'

/** The recommendation vendor: a shelf of products for each placement. */
export const recommendations = backEnd()
  .get('/rrserver/api/rrPlatform/recsForPlacements', (context) => {
    const { world, origin } = context.var
    const { placements = '', sgs, count = '9' } = context.req.query()
    const names = placements
      .split('|')
      .filter((name) => name && !(name === 'category_page.rr2' && sgs === shy))
    return context.json({
      placements: names.map((placement, place) => ({
        placement,
        strategyName: 'PurchaseHistory',
        strategyMessage: titles[place % titles.length],
        recommendedProducts: Array.from({ length: Number(count) }, (_, index) => {
          // One recommended product has sold out since the customer viewed it.
          const isGone = placement === 'category_page.rr3' && index === 1
          const id = isGone
            ? sampleProducts.soldOut
            : products[(place * 37 + index * 23) % products.length]?.id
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
