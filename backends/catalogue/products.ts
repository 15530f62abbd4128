import type { Colour } from './colours'
import { departments, type Department, type Kind } from './departments'
import { genres } from './genres'
import { firstModelsOf, isBook, nameOf, newerModelsOf, type Model } from './models'
import { freeInstalments } from './payments'
import { random, type Random } from './random'
import { sellers, type Seller } from './sellers'
import { extrasOf } from './traits'
import { variationsOf, type Variation } from './variations'

export type Product = {
  id: string
  name: string
  maker: string
  line: string
  version: string
  department: Department
  kind: Kind
  colour: Colour
  variations: Variation[]
  cents: number
  /** The price before the discount; undefined if there is none. */
  centsBefore?: number
  installments: number
  rating?: number
  reviews: number
  seller: Seller
  condition: 'NEW' | 'USED' | 'REWRAPPED' | 'INTERNATIONAL'
  freeShipping: boolean
  subscription: boolean
  hardCover: boolean
  /** The sales figure, by which best sellers are sorted. */
  sales: number
}

const isGenre = ({ id }: Kind) => genres.some(({ kind }) => kind === id)

/** The catalogue in the order of its growth: six models of each of the first kinds, the newer models, and the books. */
export const products: Product[] = [
  ...stock(firstModelsOf),
  ...stock(newerModelsOf, (kind) => !isGenre(kind)),
  ...stock(newerModelsOf, isGenre),
]

/** The products that cost less than before. */
export const discounted = products.filter(({ centsBefore }) => centsBefore)

export const productsOf = (department: string) =>
  products.filter((product) => product.department.id === department)

const [giftCard] = productsOf('digitais')
/** A year of the subscription. No list shows it; the app puts it into the cart by these ids. */
export const primeYear: Product = {
  ...giftCard!,
  id: '123064418',
  name: 'Assinatura de frete grátis',
  variations: [{ ...giftCard!.variations[0]!, sku: '123064426', stock: 1 }],
  cents: 7990,
  centsBefore: undefined,
  installments: freeInstalments(7990),
  seller: sellers[0],
}

const known = [...products, primeYear]
const byId = new Map(known.map((product) => [product.id, product]))
const bySku = new Map(
  known.flatMap((product) => product.variations.map(({ sku }) => [sku, product] as const)),
)

export const findProduct = (id: string) => byId.get(id) ?? bySku.get(id)

/** The product in one of its colours. */
export const inColour = (product: Product, colour = product.colour): Product => ({
  ...product,
  colour,
  name: product.name.replace(` - ${product.colour}`, ` - ${colour}`),
})

/** Makes the products of all kinds, or of some, from these models. */
function stock(
  modelsOf: (department: Department, kind: Kind, first: number) => Model[],
  isWanted = (_kind: Kind) => true,
) {
  return departments.flatMap((department, place) =>
    department.kinds.flatMap((kind, row) => {
      // The ids of a department's first ten kinds are consecutive.
      const first = (place + 1) * 1000 + (row % 10) * 100 + Math.floor(row / 10) * 100_000
      const models = isWanted(kind) ? modelsOf(department, kind, first) : []
      return models.map((model) => makeProduct(department, kind, model))
    }),
  )
}

function makeProduct(department: Department, kind: Kind, model: Model): Product {
  const chance = random(model.number)
  const id = String(1290000 + model.number)
  const cents = priceOf(kind, chance, model.worth)
  const reviews = chance.chance(0.9) ? chance.between(3, 2400) : 0
  return {
    id,
    name: nameOf(kind, model, extrasOf({ id })),
    maker: model.maker,
    line: model.line,
    version: model.version,
    department,
    kind,
    colour: model.colours[0],
    variations: variationsOf(kind, id, model.colours, chance),
    cents,
    centsBefore: priceBefore(cents, chance, model),
    installments: freeInstalments(cents),
    rating: reviews ? chance.between(32, 50) / 10 : undefined,
    reviews,
    seller: chance.chance(0.5) ? sellers[0] : chance.pick(model.sellers),
    condition: chance.chance(0.92) ? 'NEW' : chance.pick(['USED', 'REWRAPPED', 'INTERNATIONAL'] as const),
    freeShipping: cents > 15000 && chance.chance(0.5),
    subscription: chance.chance(0.4),
    hardCover: isBook(kind) && model.version.includes('Capa Dura'),
    sales: chance.between(1, 10000),
  }
}

/** Six in ten products are slightly reduced. Some of the newer ones have a very large discount. */
function priceBefore(cents: number, chance: Random, { number }: Model) {
  const usual = chance.chance(0.6) ? chance.between(108, 155) : undefined
  const isBargain = number % 100 >= 10 && number % 5 === 3
  const percent = isBargain ? 270 + (number % 7) * 30 : usual
  return percent && Math.round((cents * percent) / 10000) * 100 + 90
}

/** Prices as shops set them: R$ 1.299,90 or R$ 89,99. */
function priceOf({ reais: [low, high] }: Kind, chance: Random, worth = (share: number) => share) {
  const reais = Math.round(low * (high / low) ** worth(chance.between(0, 100) / 100))
  const round = reais > 200 ? Math.round(reais / 10) * 10 - 1 : reais
  return round * 100 + chance.pick([90, 99, 0])
}
