import { lastOrderOf } from './account/lastOrder'
import { ordersOf } from './account/orders'
import { cartOf } from './basket/cart'
import { reminderOf } from './basket/reminderOf'
import { productCell } from './catalogue/cells'
import { dailyDeals } from './catalogue/dailyDeals'
import { isBook } from './catalogue/models'
import { findProduct, type Product } from './catalogue/products'
import { searchProducts } from './catalogue/search'
import { categoriesFor, categoriesForMost } from './catalogue/vehicles'
import { descriptionMarkup } from './descriptions/descriptionPage'
import { findPerson } from './people'
import { vehicleCategory } from './pages'
import { productCard } from './product_page/productCard'
import { productPages } from './product_page/productPages'
import { attributesOf } from './product_page/sheet/attributes'
import { brandTones } from './publications/brandTone'
import { drawings } from './publications/drawings'
import { storeOffersBanner } from './publications/storeOffers'
import { composedOffers, findOffer } from './store_offers/storeOffers'
import { topFavourites } from './wishlist'
import { backEnd, type BackEndContext } from './world'

/** The customer of a request, if the token is valid: the stores' offers then show which ones are activated. */
const customerOf = ({ req }: BackEndContext) => ({
  customerId: findPerson(req.query('customerId'), req.query('token'))?.customerId,
})

/** Products: their cells in lists, the small records composed from them, and the data of their pages. */
export const offers = backEnd()
  .route('/', productPages)
  .get('/product_cells_by_ids', (context) => {
    const { productIds = '', fields = '' } = context.req.query()
    const found = productIds.split(',').flatMap((id) => findProduct(id) ?? [])
    const more = (product: Product) => ({
      description: descriptionMarkup(product),
      attributes: attributesOf(product),
    })
    return context.json(
      found.map((product) => ({
        ...productCell(product, context.var.origin),
        ...(isBook(product.kind) && { description: descriptionMarkup(product) }),
        ...(fields.includes('attributes') && more(product)),
      })),
    )
  })
  .get('/product-card', (context) => {
    const product = findProduct(context.req.query('id') ?? '')
    if (!product) return context.json({ error: 'Produto não encontrado' }, 404)
    return context.json(productCard(product, context.var))
  })
  .get('/vertical-category', (context) => {
    const isForVehicles = (context.req.query('ids') ?? '').split(',').includes(vehicleCategory)
    return context.json({ minigarage: isForVehicles ? 'eligible' : undefined })
  })
  .get('/vertical-garage/categories', (context) => context.json({ categories: categoriesForMost }))
  .get('/vertical-garage/categories/:code', (context) =>
    context.json({ categories: categoriesFor(context.req.param('code')) }),
  )
  .get('/daily_offer', (context) => {
    const finalDate = context.var.world.time(6).toISOString()
    return context.json(
      dailyDeals.map((product) => ({ ...productCell(product, context.var.origin), finalDate })),
    )
  })
  .get('/last-order', (context) => {
    const person = findPerson(context.req.query('customerId'), context.req.query('token'))
    if (!person) return context.json({ error: 'Não autorizado' }, 401)
    const { world, origin } = context.var
    return context.json(
      ordersOf(world, person)
        .filter(({ isSubscription }) => !isSubscription)
        .slice(0, 1)
        .map((order) => lastOrderOf(order, world, origin)),
    )
  })
  .get('/cart-info', (context) => {
    const { cartId = '' } = context.req.query()
    const { world, origin } = context.var
    return context.json({ cartId, orderLines: reminderOf(cartOf(world, cartId), origin) })
  })
  .get('/kelm-offer', (context) => {
    const draw = drawings(brandTones.ovrana.colour, context.var.origin)
    return context.json({
      ...composedOffers({ ...context.var, ...customerOf(context) }),
      tessik: storeOffersBanner(draw),
    })
  })
  .get('/kelm-offer/:code', (context) => {
    const offer = findOffer(context.req.param('code'), { ...context.var, ...customerOf(context) })
    return offer ? context.json(offer) : context.json({ error: 'Oferta não encontrada' }, 404)
  })
  .get('/search-kelm-offer/:term', (context) => {
    const found = searchProducts({ content: context.req.param('term') })
    const offer = findOffer(found, { ...context.var, ...customerOf(context) })
    return offer ? context.json(offer) : context.json({ error: 'Nenhuma oferta' }, 404)
  })
  .get('/top_discounted_favorites', (context) => {
    const person = findPerson(context.req.query('customerId'), context.req.query('token'))
    if (!person) return context.json({ error: 'Não autorizado' }, 401)
    return context.json(topFavourites(context.var.world, person.customerId, context.var.origin))
  })
