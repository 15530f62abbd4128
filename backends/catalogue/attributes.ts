/*
 * Turns a product into the filter options it falls under. Each entry of the record pairs a
 * filter's title with a function that reads one product and returns a list of choices, where an
 * empty list means that the filter doesn't apply to it. Small helpers build those lists from a
 * flag or from a value that may be missing. Nothing is stored between calls, so the same product
 * gives the same choices.
 */
import { plain } from './plain'
import type { Product } from './products'

export type Choice = { value: string; title: string }

/**
 * A filter with one option: the product either has it or gets an empty list. The value is 'true'
 * unless the caller passes another, as the delivery filters do.
 */
const yes = (title: string, holds: boolean, value = 'true'): Choice[] => (holds ? [{ value, title }] : [])
const conditions = { NEW: 'Novo', USED: 'Usado', REWRAPPED: 'Reembalado', INTERNATIONAL: 'Internacional' }
const genders = ['menina', 'menino', 'unissex']
const ages = ['até 12 meses', '1 a 2 anos', '3 a 4 anos', '5 a 7 anos', '8 a 11 anos', '12 a 17 anos']
/**
 * Ascending, and each band starts where the one before ends, so a price fits at most one.
 */
const bands = ['0.0:50.0', '50.0:100.0', '100.0:300.0', '300.0:1000.0', '1000.0:3000.0', '3000.0:10000.0']
/**
 * An option whose value is also its title. A missing or empty value gives no option, which is how
 * a price outside the bands or a name without a measure drops out of its filter.
 */
const same = (value = ''): Choice[] => (value ? [{ value, title: value }] : [])
/**
 * The lower bound counts and the upper doesn't: 50 is outside '0.0:50.0' and inside '50.0:100.0'.
 * A part missing from the range counts as 0.
 */
export const isWithin = (number: number, range: string) => {
  const [low = 0, high = 0] = range.split(':').map(Number)
  return number >= low && number < high
}
const isToy = ({ department }: Product) => department.id === 'brinquedos'
/**
 * Picks by the remainder of the id, so a product keeps its value on every call: id 7 with three
 * values gives 7 % 3 = 1, the second one. Reordering or extending a list moves products to other
 * values.
 */
const pick = (values: string[], { id }: Product) => values[Number(id) % values.length]

type Attribute = { title: string; of: (product: Product) => Choice[]; order?: string[] }

/** What products can be filtered by: the title of each filter, and which of its options a product has. */
export const attributes: Record<string, Attribute> = {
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
    // Bands are in whole currency units, hence the division: 4990 cents become 49.9 and fall in
    // '0.0:50.0'. From 10000 on no band matches and the product has no price option.
    of: ({ cents }) => same(bands.find((band) => isWithin(cents / 100, band))),
    order: bands,
  },
  rating_average: {
    title: 'Avaliação',
    // Compares with the lower bound alone, so the options overlap: 4.3 has both, 3.5 just the
    // second, and a full 5 still has both. A product without a rating counts as 0 and has none.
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
    // Needs both the subscription and at least one variation with stock left.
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
