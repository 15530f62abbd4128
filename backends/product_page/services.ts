/*
 * Serves what a customer can add to a product or choose when paying: single offers, warranties and
 * insurances, and instalment plans. The handlers read their input from the query and look the
 * product up in the catalogue. When nothing fits, they answer with an empty list instead of an
 * error.
 */
import { onlineOffers } from '../catalogue/offers'
import { paymentsOf } from '../catalogue/payments'
import { findProduct } from '../catalogue/products'
import { backEnd } from '../world'
import { offerRecord, planRecord } from './offerRecord'

/** Warranties and insurances, with their share of the price in per cent. */
const services = [
  { id: 'GARANTIA_ESTENDIDA', name: 'Garantia estendida', terms: [12, 24], share: 9 },
  { id: 'ROUBO_FURTO', name: 'Seguro contra roubo e furto', terms: [12], share: 14 },
]
/**
 * Departments whose products can have a warranty or insurance. Products of other departments get
 * an empty list from /product-services.
 */
const lasting = ['celulares', 'tv-e-video', 'informatica', 'eletrodomesticos', 'eletroportateis']

/** The services for a product, and their payment plans. */
export const productServices = backEnd()
  .get('/offer', (context) => {
    const query = context.req.query()
    const product = findProduct(query['sku.id'] ?? '')
    // The SKU must match exactly, as onlineOffers covers the product's other variations too.
    // Seller and condition narrow the result only if the query names them.
    const found = product
      ? onlineOffers(product).filter(
          ({ variation, seller, condition }) =>
            variation.sku === query['sku.id'] &&
            (!query['seller.id'] || seller.id === query['seller.id']) &&
            (!query.condition || condition === query.condition),
        )
      : []
    return context.json({ offers: product ? found.map((offer) => offerRecord(product, offer)) : [] })
  })
  .get('/product-services', (context) => {
    const { productSku = '', salesPrice = '0' } = context.req.query()
    const product = findProduct(productSku)
    if (!product || !lasting.includes(product.department.id)) return context.json([])
    // A share is the percentage for twelve months, and longer terms cost in proportion. With a
    // salesPrice of 199.90, the 9 per cent for 12 months make 1799.1, which is rounded to 1799 and
    // divided by 100 to give 17.99.
    const offered = services.map(({ id, name, terms, share }) => ({
      id,
      name,
      options: terms.map((months) => ({
        id: `${id}-${months}`,
        skuService: `${productSku}${months}`,
        name: `${months} meses`,
        price: Math.round(Number(salesPrice) * share * (months / 12)) / 100,
      })),
    }))
    return context.json([{ productSku, services: offered }])
  })
  .get('/installment', (context) => {
    // Takes the digits after itemId straight from the text, with or without quotes, so the
    // parameter need not be complete JSON: "itemId":"123" gives 123.
    const id = /itemId"?:\s*"?(\d+)/.exec(context.req.query('product') ?? '')?.[1]
    const product = findProduct(id ?? '')
    const cents = Math.round(Number(context.req.query('total')) * 100)
    // A missing or unreadable total becomes NaN, which is not above 0, so it leads to an empty
    // list just as an unknown product does.
    const plans = product && cents > 0 ? paymentsOf(cents, product).card.plans : []
    return context.json(plans.map((plan) => planRecord(plan, cents, 0)))
  })
  .get('/notify-me', (context) => context.json(1))
