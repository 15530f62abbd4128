import { colours, type Colour } from './colours'
import { departments, type Department, type Kind } from './departments'
import { random, type Random } from './random'
import { sellers, type Seller } from './sellers'

export type Variation = { sku: string; colour: Colour; size?: string; stock: number }
export type Product = {
  id: string
  name: string
  maker: string
  department: Department
  kind: Kind
  colour: Colour
  variations: Variation[]
  cents: number
  /** The price before the discount; none when there is no discount. */
  centsBefore?: number
  installments: number
  rating?: number
  reviews: number
  seller: Seller
  condition: 'NEW' | 'USED' | 'REWRAPPED' | 'INTERNATIONAL'
  freeShipping: boolean
  subscription: boolean
  hardCover: boolean
  /** How much it sells; the most sold come first. */
  sales: number
}

const eachKind = 6

export const products: Product[] = departments.flatMap((department, place) =>
  department.kinds.flatMap((kind, row) =>
    Array.from({ length: eachKind }, (_, index) =>
      makeProduct(department, kind, (place + 1) * 1000 + row * 100 + index),
    ),
  ),
)

const byId = new Map(products.map((product) => [product.id, product]))
const bySku = new Map(
  products.flatMap((product) => product.variations.map(({ sku }) => [sku, product] as const)),
)

export const findProduct = (id: string) => byId.get(id) ?? bySku.get(id)

function makeProduct(department: Department, kind: Kind, number: number): Product {
  const chance = random(number)
  const id = String(1290000 + number)
  const maker = kind.brands[number % kind.brands.length] ?? ''
  const line = kind.lines[number % kind.lines.length] ?? ''
  const detail = kind.details[Math.floor(number / 2) % kind.details.length] ?? ''
  const colour = kind.colours[number % kind.colours.length] ?? 'Preto'
  const cents = priceOf(kind, chance)
  const isBook = kind.picture === 'book'
  const reviews = chance.chance(0.9) ? chance.between(3, 2400) : 0
  return {
    id,
    name: isBook
      ? `${kind.label} ${line} - ${maker} ${detail}`
      : [kind.label, maker, line, detail, kind.colours.length > 1 && `- ${colour}`].filter(Boolean).join(' '),
    maker,
    department,
    kind,
    colour,
    variations: variationsOf(kind, id, colour, chance),
    cents,
    centsBefore: chance.chance(0.6)
      ? Math.round((cents * chance.between(108, 155)) / 10000) * 100 + 90
      : undefined,
    installments: Math.max(1, Math.min(12, Math.floor(cents / 2000))),
    rating: reviews ? chance.between(32, 50) / 10 : undefined,
    reviews,
    seller: chance.chance(0.5) ? sellers[0] : chance.pick(sellers),
    condition: chance.chance(0.92) ? 'NEW' : chance.pick(['USED', 'REWRAPPED', 'INTERNATIONAL'] as const),
    freeShipping: cents > 15000 && chance.chance(0.5),
    subscription: chance.chance(0.4),
    hardCover: isBook && detail.includes('Capa Dura'),
    sales: chance.between(1, 10000),
  }
}

/** Prices as shops make them: R$ 1.299,90 or R$ 89,99. */
function priceOf({ reais: [low, high] }: Kind, chance: Random) {
  const reais = Math.round(low * (high / low) ** (chance.between(0, 100) / 100))
  const round = reais > 200 ? Math.round(reais / 10) * 10 - 1 : reais
  return round * 100 + chance.pick([90, 99, 0])
}

function variationsOf(kind: Kind, id: string, first: Colour, chance: Random): Variation[] {
  const others = kind.colours.filter((colour) => colour !== first && colours[colour]).slice(0, 2)
  return [first, ...others].flatMap((colour, place) =>
    (kind.sizes ?? [undefined]).map((size, row) => ({
      sku: `${id}${place}${row}`,
      colour,
      size,
      stock: chance.chance(0.93) ? chance.between(1, 120) : 0,
    })),
  )
}
