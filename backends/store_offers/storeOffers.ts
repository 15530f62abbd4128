import { pictureOf } from '../catalogue/cells'
import { departments, type Kind } from '../catalogue/departments'
import { isInStores } from '../catalogue/offers'
import { products, type Product } from '../catalogue/products'
import { random } from '../catalogue/random'
import { personOf } from '../people'
import type { World } from '../world'

type StoreOffer = { code: string; product: Product; percent: number; hasLimit: boolean; showsPrice: boolean }
type Shown = { world: World; origin: string; customerId?: string }

const categories = [
  ['para a cozinha', 'eletroportateis'],
  ['mercado em casa', 'mercado'],
  ['hora de brincar', 'brinquedos'],
  ['beleza e cuidados', 'beleza'],
  ['leitura para as férias', 'livros'],
] as const

/** Discounts for customers who come to the chain's stores: the best seller of each kind, in some departments. */
const offersByCategory = categories.map(([name, id]) => ({
  name,
  offers: (departments.find((department) => department.id === id)?.kinds ?? [])
    .flatMap((kind) => bestSellerOf(kind) ?? [])
    .slice(0, 6)
    .map(makeOffer),
}))
const offers = offersByCategory.flatMap((category) => category.offers)
/** The banner's offer has a price of two digits, which fits there. */
const featured =
  offers.find((offer) => offer.showsPrice && offer.hasLimit && priceOf(offer) < 10000) ?? offers[0]

function bestSellerOf(kind: Kind) {
  const affordable = products.filter(
    (product) => product.kind === kind && isInStores(product) && product.cents < 40000,
  )
  return affordable.toSorted((one, other) => other.sales - one.sales)[0]
}

/** The code of an offer for previews. */
export const firstStoreOffer = () => offers[0]?.code

function makeOffer(product: Product, place: number): StoreOffer {
  const percent = random(Number(product.id)).pick([20, 25, 30, 40])
  return {
    code: `${percent}%-${product.id}`,
    product,
    percent,
    hasLimit: place % 2 === 0,
    showsPrice: place % 4 !== 3,
  }
}

function priceOf({ product, percent }: StoreOffer) {
  return Math.round((product.cents * (100 - percent)) / 100)
}

/** The codes that a customer has activated. Regular customers start with one. */
const activatedBy = (world: World, customerId: string) =>
  world.keep(
    `store offers:${customerId}`,
    () => new Set(personOf(customerId)?.isRegular ? offers.slice(1, 2).map(({ code }) => code) : []),
  )

/** Whether the offer wasn't active before; undefined if it doesn't exist. */
export function activateOffer(world: World, customerId: string, code: string) {
  if (!offers.some((offer) => offer.code === code)) return undefined
  const activated = activatedBy(world, customerId)
  const isNew = !activated.has(code)
  activated.add(code)
  return isNew
}

function record(offer: StoreOffer, { world, origin, customerId = '' }: Shown) {
  const { code, product, percent, hasLimit, showsPrice } = offer
  const end = world.time(24 * 6)
  const activated = customerId !== '' && activatedBy(world, customerId).has(code)
  return {
    code,
    description: product.name,
    image: pictureOf(product, origin),
    totalDiscount: `${percent}%`,
    priceFrom: showsPrice ? product.cents / 100 : undefined,
    priceTo: priceOf(offer) / 100,
    endDate: `até ${end.toLocaleDateString('pt-BR', { day: '2-digit', month: '2-digit', timeZone: 'America/Sao_Paulo' })}`,
    limitMessage: hasLimit ? 'Limite de 2 unidades por CPF' : undefined,
    segments: [product.department.id === 'livros' ? 's-eletro' : 's-casa'],
    eans: [`789${product.id}001`],
    activated,
    offerActivationStatus: activated,
  }
}

/** All offers, grouped for their first page in the app. */
export const composedOffers = (shown: Shown) => ({
  featuredOffer: featured && record(featured, shown),
  aggregation: offersByCategory.map((category) => ({
    name: category.name,
    products: category.offers.filter((offer) => offer !== featured).map((offer) => record(offer, shown)),
  })),
})

export const listedOffers = (shown: Shown) => offers.map((offer) => record(offer, shown))

/** The offer with a code, or the first one for any of these products. */
export function findOffer(wanted: string | Product[], shown: Shown) {
  const offer = offers.find(({ code, product }) =>
    typeof wanted === 'string' ? code === wanted : wanted.includes(product),
  )
  return offer && record(offer, shown)
}
