import { groupBy } from './groupBy'
import { products, type Product } from './products'

export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()

export type Filter = { id: string; value: string; fixed?: boolean; hidden?: boolean }
type Attribute = { title: string; of: (product: Product) => { value: string; title: string } | undefined }

const yes = (title: string, holds: boolean, value = 'true') => (holds ? { value, title } : undefined)
const bands = [100, 300, 1000, 3000, Infinity]

/** What products can be filtered by. */
export const attributes: Record<string, Attribute> = {
  'category.id': {
    title: 'Categorias',
    of: ({ department }) => ({ value: department.id, title: department.title }),
  },
  'subcategory.id': { title: 'Subcategorias', of: ({ kind }) => ({ value: kind.id, title: kind.title }) },
  'manufacturer.slug': {
    title: 'Marca',
    of: ({ maker }) => ({ value: plain(maker).replaceAll(' ', '-'), title: maker }),
  },
  variation: { title: 'Cor', of: ({ colour }) => ({ value: plain(colour), title: colour }) },
  seller: { title: 'Vendido por', of: ({ seller }) => ({ value: seller.id, title: seller.name }) },
  price: { title: 'Preço', of: ({ cents }) => priceBand(cents / 100) },
  condition: {
    title: 'Condição',
    of: ({ condition }) => ({ value: condition, title: conditions[condition] }),
  },
  entrega: {
    title: 'Entrega',
    of: ({ subscription }) => yes('Frete grátis com assinatura', subscription, 'prime'),
  },
  freeShipping: { title: 'Frete grátis', of: ({ freeShipping }) => yes('Frete grátis', freeShipping) },
}
const conditions = { NEW: 'Novo', USED: 'Usado', REWRAPPED: 'Reembalado', INTERNATIONAL: 'Internacional' }

function priceBand(reais: number) {
  const index = bands.findIndex((limit) => reais < limit)
  const low = bands[index - 1] ?? 0
  const high = bands[index] ?? Infinity
  const title = high === Infinity ? `Acima de R$ ${low}` : `R$ ${low} a R$ ${high}`
  return { value: `${low}:${high === Infinity ? '*' : high}`, title }
}

const orders: Record<string, (one: Product, other: Product) => number> = {
  lowerPrice: (one, other) => one.cents - other.cents,
  higherPrice: (one, other) => other.cents - one.cents,
  topSelling: (one, other) => other.sales - one.sales,
  rating: (one, other) => (other.rating ?? 0) - (one.rating ?? 0),
}

/** Products whose texts hold every word, that pass the filters, in the order asked for. */
export function searchProducts({ content = '', filters = [], sortBy = 'relevance' }: SearchQuery) {
  const words = plain(content).split(/\s+/).filter(Boolean)
  const found = products.filter(
    (product) =>
      words.every((word) => wordsOf(product).includes(word.replace(/s$/, ''))) && passes(product, filters),
  )
  const order = orders[sortBy]
  return order ? found.toSorted(order) : found
}
export type SearchQuery = { content?: string; filters?: Filter[]; sortBy?: string }

const wordsOf = ({ name, department, kind }: Product) => plain(`${name} ${department.title} ${kind.title}`)

/** Values of one attribute are alternatives; different attributes must all hold. */
function passes(product: Product, filters: Filter[]) {
  return groupBy(filters, ({ id }) => id).every(([id, wanted]) => {
    if (id === 'tag') return wanted.some(({ value }) => hasTag(product, value))
    const own = attributes[id]?.of(product)?.value
    return (
      !attributes[id] ||
      wanted.some(({ value }) => value === own || (id === 'category.id' && value === product.kind.id))
    )
  })
}

/** Tags gather products across departments; each tag always gathers the same ones. */
function hasTag(product: Product, tag: string) {
  const spread = [...tag].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)
  return (Number(product.id) + spread) % 7 === 0
}

/** The filters that a result offers, with how many products each would leave. */
export function aggregate(found: Product[], selected: Filter[], link: (filters: Filter[]) => string) {
  return Object.entries(attributes)
    .map(([id, { title, of }]) => {
      const isSelected = (value: string) =>
        selected.some((filter) => filter.id === id && filter.value === value)
      const values = found.flatMap((product) => of(product) ?? [])
      const options = groupBy(values, ({ value }) => value).map(([value, same]) => {
        const filtered = isSelected(value)
        const next = filtered
          ? selected.filter((filter) => filter.id !== id || filter.value !== value)
          : [...selected, { id, value }]
        return {
          value,
          title: same[0]?.title,
          count: same.length,
          filtered,
          _links: { self: { href: link(next) } },
        }
      })
      return { id, title, filtered: options.some(({ filtered }) => filtered), options }
    })
    .filter(({ options }) => options.length > 0)
}
