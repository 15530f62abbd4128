import { productCell } from './catalogue/cells'
import { products } from './catalogue/products'
import { backEnd } from './world'

const onAir = products
  .filter(({ department }) => department.id === 'tv-e-video' || department.id === 'eletroportateis')
  .slice(0, 8)

/** Pages composed of blocks and the products that they show: the TV offer and the offer of the day. */
export const composition = backEnd()
  .get('/tvoffer', (context) => {
    const cells = onAir.map((product) => [product.id, productCell(product, context.var.origin)] as const)
    return context.json({ tvOffer: onAir.map(({ id }) => id), products: Object.fromEntries(cells) })
  })
  .on('GET', ['/defer-app/:page', '/url-app/:page'], (context) => {
    const { origin, world } = context.var
    const offers = products.filter(({ centsBefore }) => centsBefore).slice(0, 10)
    return context.json({
      components: {
        contenttop1: {
          type: 'progress-bar-timer',
          startDate: world.time(-10).toISOString(),
          finalDate: world.time(14).toISOString(),
        },
        contentmiddle1: {
          type: 'zemba-product-grid',
          children: offers.map(({ id }) => ({ type: 'zemba-product', productId: id })),
        },
      },
      products: Object.fromEntries(offers.map((product) => [product.id, productCell(product, origin)])),
      tessikData: {},
    })
  })
