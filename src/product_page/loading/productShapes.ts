import type { OfferRecord, SkuAnswer } from '../../offers'
import { answer, byName, list, number, record, text } from '../requests/shapes'
import type { OffersAnswer, ProductAndOffers } from '../store/entities/catalogue'
import type { ProductAnswer } from '../product/formatProduct'

// How the back ends' products, SKUs and offers are read.

const picture = record({ small: text, medium: text, big: text, large: text, extraLarge: text })
const category = record({ id: text, name: text })
const property = record({ id: text, name: text, value: text, values: list(text) })

const sku = record(
  {
    id: text,
    name: text,
    images: list(picture),
    eans: list(text),
    launchingAt: text,
    diffs: list(record({ type: text, value: text })),
    kit: list(record({ sku: record({ id: text }, 'id') }, 'sku')),
    _embedded: record({ product: record({ id: text, tags: list(text) }) }),
  },
  'id',
)

const product = record({
  id: text,
  name: text,
  attributes: list(record({ properties: list(property) })),
  images: list(picture),
  tags: list(text),
  rating: record({ average: number, reviews: number }),
  sellerTypeClassification: text,
  saleClassification: text,
  dimensions: record({ height: number, width: number, depth: number }),
  vertical: record({ minigarage: text }),
  manuals: list(text),
  firstChapter: text,
  bramlin: list(record({ type: text, content: text })),
  category: record({ id: text, name: text, breadcrumb: list(category) }),
  skus: list(sku),
  videos: list(text),
})

const rate = record({ rate: number, value: number })
const plan = record(
  {
    quantity: number,
    value: number,
    total: number,
    interestRate: number,
    annualCET: number,
    discount: rate,
    cashback: rate,
  },
  'quantity',
  'value',
)
const payment = record({ price: number, discount: rate, cashback: rate, installments: list(plan) })

const offer = record(
  {
    id: text,
    condition: text,
    salesPrice: number,
    listPrice: number,
    pricingId: text,
    currency: text,
    stockWarning: number,
    description: text,
    discount: rate,
    paymentOptions: byName(payment),
    stamps: record({ freight: list(text), event: list(text) }),
    _embedded: record({ seller: record({ id: text, name: text, rating: record({ score: number }) }) }),
    _links: record({ sku: record({ id: text }) }),
  },
  'id',
)

const offers = { offers: list(offer), pickUpStore: list(offer) }

export const readProduct = answer<ProductAnswer>(product)
export const readSkus = answer<{ readonly skus?: readonly SkuAnswer[] }>(record({ skus: list(sku) }))
export const readOffer = answer<OfferRecord>(offer)
export const readOffers = answer<OffersAnswer>(record(offers))

type ProductWithOffers = OffersAnswer &
  Pick<ProductAndOffers, 'buyboxField' | 'buyboxToken'> & { readonly product: ProductAnswer }
export const readProductAndOffers = answer<ProductWithOffers>(
  record({ ...offers, product, buyboxField: text, buyboxToken: text }, 'product'),
)
