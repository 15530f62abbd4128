import { bookOf } from './books'
import { categoryOf } from './categories'
import { wholeShop } from './departments'
import { groupBy } from './groupBy'
import { products, type Product } from './products'
import { random } from './random'
import { vehicleFeature } from './vehicles'

export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()

export type Filter = { id: string; value: string; fixed?: boolean; hidden?: boolean }
type Choice = { value: string; title: string }

const yes = (title: string, holds: boolean, value = 'true'): Choice[] => (holds ? [{ value, title }] : [])
const conditions = { NEW: 'Novo', USED: 'Usado', REWRAPPED: 'Reembalado', INTERNATIONAL: 'Internacional' }
const genders = ['menina', 'menino', 'unissex']
const ages = ['até 12 meses', '1 a 2 anos', '3 a 4 anos', '5 a 7 anos', '8 a 11 anos', '12 a 17 anos']
const bands = ['0.0:50.0', '50.0:100.0', '100.0:300.0', '300.0:1000.0', '1000.0:3000.0', '3000.0:10000.0']
const same = (value = ''): Choice[] => (value ? [{ value, title: value }] : [])
const isWithin = (number: number, range: string) => {
  const [low = 0, high = 0] = range.split(':').map(Number)
  return number >= low && number < high
}
const isToy = ({ department }: Product) => department.id === 'brinquedos'
const pick = (values: string[], { id }: Product) => values[Number(id) % values.length]

type Attribute = { title: string; of: (product: Product) => Choice[]; order?: string[] }

/** What products can be filtered by: the title of each filter, and which of its options a product has. */
const attributes: Record<string, Attribute> = {
  'category.id': {
    title: 'Categorias',
    of: ({ department }) => [{ value: department.id, title: department.title }],
  },
  'manufacturer.slug': {
    title: 'Marca',
    of: ({ maker }) => [{ value: plain(maker).replaceAll(' ', '-'), title: maker }],
  },
  price_salessolution: {
    title: 'Preço',
    of: ({ cents }) => same(bands.find((band) => isWithin(cents / 100, band))),
    order: bands,
  },
  rating_average: {
    title: 'Avaliação',
    of: ({ rating = 0 }) =>
      ['4.0:5.0', '3.0:5.0'].filter((range) => rating >= Number(range.slice(0, 3))).flatMap(same),
  },
  variation: { title: 'Cor', of: ({ colour }) => [{ value: plain(colour), title: colour }] },
  seller: { title: 'Vendido por', of: ({ seller }) => [{ value: seller.id, title: seller.name }] },
  condition: {
    title: 'Condição',
    of: ({ condition }) => [{ value: condition, title: conditions[condition] }],
  },
  entrega: {
    title: 'Entrega',
    of: ({ subscription }) => yes('Frete grátis com assinatura', subscription, 'prime'),
  },
  one_day_delivery: {
    title: 'Entrega rápida',
    of: ({ subscription, variations }) =>
      yes('Receba amanhã', subscription && variations.some(({ stock }) => stock), '3501|1_day_delivery'),
  },
  'variation.campaign.freeFreight': {
    title: 'Frete grátis',
    of: ({ freeShipping }) => yes('Frete grátis', freeShipping),
  },
  'dovrik[MEDIDA]': { title: 'Medida', of: ({ name }) => same(/\d{3}\/\d{2}R\d{2}/.exec(name)?.[0]) },
  'dovrik[GENERO]': {
    title: 'Gênero',
    of: (product) => (isToy(product) ? same(pick(genders, product)) : []),
  },
  'dovrik[IDADERECOMENDADA]': {
    title: 'Idade recomendada',
    of: (product) => (isToy(product) ? same(pick(ages, product)) : []),
  },
}

const orders: Record<string, (one: Product, other: Product) => number> = {
  lowerPrice: (one, other) => one.cents - other.cents,
  higherPrice: (one, other) => other.cents - one.cents,
  topSelling: (one, other) => other.sales - one.sales,
  rating: (one, other) => (other.rating ?? 0) - (one.rating ?? 0),
}

/** Products whose texts hold every word, that pass the filters, in the order asked for. */
export function searchProducts({ content = '', filters = [], sortBy = 'relevance', sortSeed }: SearchQuery) {
  const words = plain(content).split(/\s+/).filter(Boolean)
  const wanted = filters.map(asOwnFilter)
  const found = products.filter(
    (product) =>
      words.every((word) => wordsOf(product).includes(word.replace(/s$/, ''))) &&
      passes(product, wanted) &&
      isWrittenBy(product, wanted),
  )
  const seed = sortSeed || (sortBy === 'random' && String(Math.random()))
  const order = orders[sortBy] ?? (seed ? shuffledBy(seed) : undefined)
  return order ? found.toSorted(order) : found
}
type SearchQuery = { content?: string; filters?: Filter[]; sortBy?: string; sortSeed?: string }

/** An order of chance that stays the same for a seed, from page to page. */
function shuffledBy(seed: string) {
  const start = [...seed].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7)
  const place = ({ id }: Product) => random(start + Number(id)).between(0, 1_000_000)
  return (one: Product, other: Product) => place(one) - place(other)
}

/** A category may be asked for by its number, and the subscribers' deliveries by the name that links give them. */
function asOwnFilter(filter: Filter) {
  if (filter.id === 'category.id') return { ...filter, value: categoryOf(filter.value) }
  return filter.id === 'variation.delivery' ? { ...filter, id: 'entrega' } : filter
}

const isWrittenBy = ({ line }: Product, filters: Filter[]) =>
  filters.every(({ id, value }) => id !== 'extra.AUTOR' || bookOf(line)?.authors.includes(value))

const wordsOf = ({ name, department, kind }: Product) => plain(`${name} ${department.title} ${kind.title}`)

/** Take any range of reais, not only the bands that the search offers. */
const priceFilters = ['price_salessolution', 'variation.price']

/** Values of one attribute are alternatives; different attributes must all hold, and so must what a page has fixed. */
const passes = (product: Product, filters: Filter[]) =>
  hasOneOfEach(
    product,
    filters.filter(({ fixed }) => fixed),
  ) &&
  hasOneOfEach(
    product,
    filters.filter(({ fixed }) => !fixed),
  )

function hasOneOfEach(product: Product, filters: Filter[]) {
  return groupBy(filters, ({ id }) => id).every(([id, wanted]) => {
    if (priceFilters.includes(id)) return wanted.some(({ value }) => isWithin(product.cents / 100, value))
    if (id === 'discount-range') return wanted.some(({ value }) => isReducedBy(product, value))
    if (id === 'tag') return wanted.some(({ value }) => hasTag(product, value))
    const own = attributes[id]?.of(product).map(({ value }) => value) ?? vehicleFeature(id, product)
    if (id === 'category.id') own?.push(product.kind.id, wholeShop.id)
    return !own || wanted.some(({ value }) => own.includes(value))
  })
}

/** A range of discounts is called "discountRange_60_80", after its percentages. */
function isReducedBy({ cents, centsBefore = cents }: Product, range: string) {
  const [, low, high] = range.split('_').map(Number)
  const percent = (1 - cents / centsBefore) * 100
  return percent >= Number(low) && percent <= Number(high)
}

/** Tags gather products across departments, each always the same ones; those of books are their kinds. */
function hasTag(product: Product, tag: string) {
  if (tag.startsWith('livros-')) return tag === `livros-${product.kind.id}`
  const spread = [...tag].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)
  return (Number(product.id) + spread) % 7 === 0
}

/**
 * The filters that a search offers, with how many products each option finds.
 * What is chosen in a filter doesn't take its other options away.
 */
export function aggregate(query: SearchQuery, link: (filters: Filter[]) => string) {
  const { filters: selected = [] } = query
  const all = searchProducts(query)
  const foundFor = (id: string) =>
    selected.some((filter) => filter.id === id && !filter.fixed)
      ? searchProducts({ ...query, filters: selected.filter((filter) => filter.id !== id || filter.fixed) })
      : all

  function options(id: string, choices: Choice[]) {
    const { order = [] } = attributes[id] ?? {}
    const groups = groupBy(choices, ({ value }) => value)
    return groups
      .toSorted(([one], [other]) => order.indexOf(one) - order.indexOf(other))
      .map(([value, alike]) => {
        const isThis = (filter: Filter) => filter.id === id && filter.value === value
        const filtered = selected.some(isThis)
        const next = filtered ? selected.filter((filter) => !isThis(filter)) : [...selected, { id, value }]
        const self = { href: link(next) }
        return {
          value,
          title: alike[0]?.title,
          count: alike.length,
          filtered,
          _links: { self, velkor: self },
        }
      })
  }
  const kindsOf = (department: string) =>
    foundFor('category.id')
      .filter((product) => product.department.id === department)
      .map(({ kind }) => ({ value: kind.id, title: kind.title }))
  /** A department counts as chosen also when one of its kinds is. */
  function withKinds(department: ReturnType<typeof options>[number]) {
    const kinds = options('category.id', kindsOf(department.value))
    const filtered = department.filtered || kinds.some((kind) => kind.filtered)
    return { ...department, filtered, options: kinds }
  }
  return Object.entries(attributes)
    .map(([id, { title, of }]) => {
      const own = options(id, foundFor(id).flatMap(of))
      const tree = id === 'category.id' ? own.map(withKinds) : own
      const filtered = tree.some((option) => option.filtered)
      return { _id: `filter-${id}`, id, title, filtered, options: tree }
    })
    .filter(({ options }) => options.length > 0)
}
