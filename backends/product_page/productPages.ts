/*
 * Answers the requests of the shop's product page: everything in one response, or the product, its
 * offers, one offer or a list of variations alone. Handlers look products up in the catalogue,
 * pass them to the record builders, and answer a failed lookup with the same 404 body. The list of
 * variations is the exception, as it leaves out ids without a match and still answers normally.
 * World and origin come from the request's context and are needed for product and variation
 * records, not for offers.
 */
import { findOffer, onlineOffers, storeOffers, type Offer } from '../catalogue/offers'
import { findProduct, type Product } from '../catalogue/products'
import { backEnd, type BackEndContext } from '../world'
import { offerRecord } from './offerRecord'
import { productRecord } from './productRecord'
import { productServices } from './services'
import { skuRecord } from './skuRecord'

const unknown = { httpStatusCode: 404, message: 'Produto não encontrado' }

/** A product's offers, the requested seller's first. */
function offerLists(product: Product, { sellerId, condition }: Record<string, string | undefined>) {
  // Without a condition in the query, every offer passes. Only the online list is filtered:
  // pick-up offers come back whatever their condition, and hasUsed looks at the unfiltered list,
  // so a page that asks for new offers still learns of used ones.
  const isWanted = (offer: Offer) => !condition || offer.condition === condition
  const online = onlineOffers(product)
  const own = online.filter(({ seller }) => seller.id === sellerId)
  // Both parts keep their order from onlineOffers. The lookup in own compares the objects
  // themselves, so no offer is listed twice; without a sellerId, own is empty and the order stays
  // as it was.
  const sorted = [...own, ...online.filter((offer) => !own.includes(offer))]
  const record = (offer: Offer) => offerRecord(product, offer)
  return {
    id: product.id,
    offers: sorted.filter(isWanted).map(record),
    pickUpStore: storeOffers(product).map(record),
    hasUsed: online.some((offer) => offer.condition === 'USED'),
  }
}

/** A product with all that its page needs at first. */
function pageAnswer(context: BackEndContext) {
  const product = findProduct(context.req.param('id') ?? '')
  if (!product) return context.json(unknown, 404)
  const { world, origin } = context.var
  const record = productRecord(product, world, origin)
  return context.json({
    ...offerLists(product, context.req.query()),
    product: record,
    attributes: { [product.id]: record.attributes },
    buyboxField: 'salesPrice',
    buyboxToken: `smart-buybox-${product.id}`,
  })
}

/** Products for their pages: complete, or one part alone. */
export const productPages = backEnd()
  .route('/', productServices)
  .on('GET', ['/product-and-offers-bff/:id', '/product-and-similars-bff/:id'], pageAnswer)
  .get('/product-bff/:id', (context) => {
    const product = findProduct(context.req.param('id'))
    const { world, origin } = context.var
    return product ? context.json(productRecord(product, world, origin)) : context.json(unknown, 404)
  })
  .get('/offer-bff/:id', (context) => {
    const product = findProduct(context.req.param('id'))
    return product ? context.json(offerLists(product, context.req.query())) : context.json(unknown, 404)
  })
  .get('/offer/:id', (context) => {
    // An offer's id starts with a SKU, up to the first hyphen. That part finds the product; the
    // whole id then finds the offer among the product's own.
    const [sku = ''] = context.req.param('id').split('-')
    const product = findProduct(sku)
    const offer = product && findOffer(product, context.req.param('id'))
    return offer ? context.json(offerRecord(product, offer)) : context.json(unknown, 404)
  })
  .get('/skus-bff', (context) => {
    const { world, origin } = context.var
    const skus = (context.req.query('id') ?? '').split(',').flatMap((id) => {
      const product = findProduct(id)
      // Finding a product is not enough: the id must equal the SKU of one of its variations. Other
      // ids add an empty array, which flatMap drops, so the answer can be shorter than the query
      // and positions in the two need not agree.
      const variation = product?.variations.find(({ sku }) => sku === id)
      return product && variation ? [skuRecord(product, variation, world, origin)] : []
    })
    return context.json({ skus })
  })
