/*
 * Builds the readers for products, SKUs and offers out of shared field tables. The same SKU and
 * offer lists serve several answers, so a field added once reaches each of them. Payment plans
 * need more than field checks, because their position in the list has a meaning.
 * readProductAndOffers is the one reader here that throws by itself; it does so when no product
 * was found.
 */
import { fieldsOf, listOf, mapOf, readNumber, readText, readTexts } from '../../core/answers'
import type { InstallmentPlan, OfferRecord, PaymentOption, Picture, SkuAnswer } from '../../offers'
import type { AttributeGroups, ProductProperty } from '../product/attributes'
import type { Category } from '../product/categories'
import type { ProductAnswer, ProductCategory } from '../product/formatProduct'
import type { OffersAnswer, ProductAndOffers } from '../store/entities/catalogue'

// These readers check the products, SKUs and offers that come from back ends.

const pictures = listOf<Picture>({
  small: readText,
  medium: readText,
  big: readText,
  large: readText,
  extraLarge: readText,
})
const named = { id: readText, name: readText }
const properties = listOf<ProductProperty>({ ...named, value: readText, values: readTexts })

/**
 * A SKU without an id is left out of the list, since 'id' is the required field.
 */
const skus = listOf<SkuAnswer>(
  {
    ...named,
    images: pictures,
    eans: readTexts,
    launchingAt: readText,
    diffs: listOf<{ type: string; value: string }>({ type: readText, value: readText }),
  },
  'id',
)
export const readSkus = fieldsOf<{ readonly skus?: readonly SkuAnswer[] }>({ skus })

/** The technical sheet is the first group by position, so an empty group keeps its place. */
const group = fieldsOf<AttributeGroups[number]>({ properties })
/**
 * Maps by hand to keep positions: [null, sheet] becomes [{}, sheet], with the sheet still at index
 * 1. Anything but an array gives an empty list.
 */
const attributes = (value: unknown) => (Array.isArray(value) ? value.map(group) : [])

export const readProduct = fieldsOf<ProductAnswer>({
  ...named,
  attributes,
  images: pictures,
  tags: readTexts,
  rating: fieldsOf<{ average?: number; reviews?: number }>({ average: readNumber, reviews: readNumber }),
  sellerTypeClassification: readText,
  saleClassification: readText,
  dimensions: mapOf(readNumber),
  vertical: mapOf(readText),
  manuals: readTexts,
  firstChapter: readText,
  bramlin: listOf<{ type?: string; content?: string }>({ type: readText, content: readText }),
  category: fieldsOf<ProductCategory>({ ...named, breadcrumb: listOf<Category>(named) }),
  skus,
  videos: readTexts,
})

const share = mapOf(readNumber)
/** An amount of 0 counts as missing. */
const readAmount = (value: unknown) => readNumber(value) || undefined
/**
 * Only value goes through readAmount, so a value of 0 makes the plan invalid, while a total or
 * interest rate of 0 is kept as a real number.
 */
const plan = fieldsOf<InstallmentPlan>({
  quantity: readNumber,
  value: readAmount,
  total: readNumber,
  interestRate: readNumber,
  annualCET: readNumber,
  discount: share,
  cashback: share,
})
/** Drops plans without an amount. The first plan is the single payment: if invalid, an empty plan takes its place. */
function plans(value: unknown) {
  // Naming 'value' as the required field is what drops plans without an amount.
  const read = listOf(plan, 'value')
  const known = read(value)
  // The first entry is read again by itself, because the filtered list no longer tells which
  // positions were dropped. For [null, 2x 500] known has one plan and hasFirst is false, so the
  // result is [{}, 2x 500].
  const hasFirst = Array.isArray(value) && read([value[0]]).length > 0
  return known.length && !hasFirst ? [plan({}), ...known] : known
}
const payment = fieldsOf<PaymentOption>({
  price: readNumber,
  discount: share,
  cashback: share,
  installments: plans,
})

const offer = {
  id: readText,
  condition: readText,
  salesPrice: readNumber,
  listPrice: readNumber,
  pricingId: readText,
  currency: readText,
  stockWarning: readNumber,
  description: readText,
  discount: share,
  paymentOptions: mapOf(payment),
  stamps: mapOf(readTexts),
  _embedded: fieldsOf<NonNullable<OfferRecord['_embedded']>>({
    seller: fieldsOf<{ id?: string; name?: string; rating?: object }>({ ...named, rating: share }),
  }),
  _links: fieldsOf<NonNullable<OfferRecord['_links']>>({ sku: fieldsOf<{ id?: string }>({ id: readText }) }),
}
/**
 * Offers in a list need an id, but readOffer uses the same fields without that condition and
 * accepts an offer that has none.
 */
const offers = listOf<OfferRecord>(offer, 'id')
export const readOffer = fieldsOf<OfferRecord>(offer)
export const readOffers = fieldsOf<OffersAnswer>({ offers, pickUpStore: offers })

type ProductWithOffers = OffersAnswer &
  Pick<ProductAndOffers, 'buyboxField' | 'buyboxToken'> & { readonly product: ProductAnswer }
/** Reads a product with its offers. Throws when the answer has no product. */
export function readProductAndOffers(body: unknown) {
  // readWithOffers is a constant set further down, so this function can't be called while the
  // module is still loading.
  const found = readWithOffers(body)
  // A missing product and one without keys both count 0 keys, so both throw.
  if (!Object.keys(found.product ?? {}).length) throw new Error('Resposta sem produto')
  return found
}
const readWithOffers = fieldsOf<ProductWithOffers>({
  offers,
  pickUpStore: offers,
  product: readProduct,
  buyboxField: readText,
  buyboxToken: readText,
})
