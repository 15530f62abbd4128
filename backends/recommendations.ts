import { products } from './catalogue/products'
import { sampleProducts } from './catalogue/samples'
import { viewedProducts } from './history'
import { backEnd } from './world'

const titles = ['Recomendados para você', 'Quem viu, comprou', 'Em alta agora', 'Inspirados nas suas compras']
/** The shelf that shows what the visitor has viewed, as soon as there is anything. */
const shelfOfViewed = 2

/** For this segment one of the shelves is missing, as for customers with few purchases. */
const shy = 's-casa'

/** The recommendation vendor: a shelf of products for each placement. */
export const recommendations = backEnd()
  .get('/rrserver/api/rrPlatform/recsForPlacements', (context) => {
    const { world, origin } = context.var
    const { placements = '', sgs, count = '9', userId } = context.req.query()
    const names = placements
      .split('|')
      .filter((name) => name && !(name === 'category_page.rr2' && sgs === shy))
    const viewed = viewedProducts(world, userId).slice(0, Number(count))
    const clicks = `${origin}${world.path}/recommendations/click`
    return context.json({
      placements: names.map((placement, place) => {
        const isOfViewed = viewed.length > 0 && place % titles.length === shelfOfViewed
        return {
          placement,
          strategyName: 'PurchaseHistory',
          strategyMessage: isOfViewed ? 'Vistos recentemente' : titles[place % titles.length],
          recommendedProducts: isOfViewed
            ? viewed.map((id) => ({ id }))
            : Array.from({ length: Number(count) }, (_, index) =>
                recommended(placement, place, index, clicks),
              ),
        }
      }),
    })
  })
  .get('/click/:id', (context) => context.body(null, 204))

function recommended(placement: string, place: number, index: number, clicks: string) {
  // One recommended product has just sold out.
  const isGone = placement === 'category_page.rr3' && index === 1
  const id = isGone ? sampleProducts.soldOut : products[(place * 37 + index * 23) % products.length]?.id
  const isSponsored = index === 2
  return isSponsored ? { id, clickTrackingURL: `${clicks}/${id}`, queryString: `chave=rr_${id}` } : { id }
}
