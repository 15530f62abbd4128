import { numberOf } from './categories'
import { departments } from './departments'
import { products, type Product } from './products'

export type Vehicle = {
  _id: string
  /** Its code in the national price table, and its price there; collectors' cars have neither. */
  fipeCode?: string
  price?: string
  brandName: string
  model: string
  yearValue: string
  measurements: { value: string }[]
}

type Line = [maker: string, model: string, years: [first: number, last: number], worth: number, tyres: string]

/** Models with their price when new, in thousands (0 for collectors' cars), and the tyres that fit. */
const lines: Line[] = [
  ['Caravela', 'Brisa 1.0 Flex 5p', [2012, 2026], 74, '175/65R14'],
  ['Caravela', 'Brisa 1.6 Automático 5p', [2015, 2026], 92, '175/65R14 195/55R15'],
  ['Caravela', 'Maré Sedan 2.0 Turbo Automático', [2018, 2026], 148, '205/55R16 225/45R17'],
  ['Jangada', 'Coral 1.3 Flex 5p', [2014, 2024], 79, '195/55R15'],
  ['Jangada', 'Duna 4x4 2.8 Diesel Cabine Dupla Automática', [2016, 2026], 268, '225/55R18'],
  ['Mirante', 'Ipê 1.0 Turbo 5p', [2019, 2026], 96, '195/55R15 205/55R16'],
  ['Mirante', 'Jatobá SUV 1.4 Turbo Automático', [2017, 2026], 159, '205/55R16'],
  ['Mirante', 'Jatobá SUV Elétrico', [2023, 2026], 229, ''],
  ['São Bento', 'Clássico 1.8 4p', [2006, 2011], 41, '165/80R13'],
  ['São Bento', 'Perua Trevo 1.6 Flex', [2009, 2016], 52, '175/65R14'],
  ['Veloce', 'Pista 2.0 Cupê Manual', [2020, 2026], 214, '225/45R17'],
  ['São Bento', 'Farol 1200 Conversível', [1968, 1971], 0, ''],
]

const codeOf = (row: number) => `0${24310 + row * 37}-${(row * 7 + 3) % 10}`
const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' })

export const vehicles = lines.flatMap(([brandName, model, [first, last], worth, tyres], row) =>
  Array.from({ length: last - first + 1 }, (_year, back): Vehicle => {
    const year = last - back
    return {
      _id: `5f${codeOf(row).replace('-', '')}${year}`,
      ...(worth && { fipeCode: codeOf(row), price: reais.format(Math.round(worth * 1000 * 0.93 ** back)) }),
      brandName,
      model,
      yearValue: String(year),
      measurements: tyres
        .split(' ')
        .filter(Boolean)
        .map((value) => ({ value })),
    }
  }),
)

/** Parts that only fit some vehicles. */
const parts = ['baterias', 'som-automotivo']
const measureOf = ({ name }: Product) => /\d{3}\/\d{2}R\d{2}/.exec(name)?.[0] ?? ''

function fits(product: Product, { fipeCode, measurements }: Vehicle) {
  if (!fipeCode) return false
  if (product.kind.id === 'pneus') return measurements.some(({ value }) => value === measureOf(product))
  return parts.includes(product.kind.id) && (Number(product.id) + parseInt(fipeCode)) % 3 > 0
}

/** The codes of the vehicles that a product is made for. */
export const codesFitting = (product: Product) => [
  ...new Set(vehicles.filter((vehicle) => fits(product, vehicle)).flatMap(({ fipeCode }) => fipeCode ?? [])),
]

const isFor = (code: string) => (product: Product) => codesFitting(product).includes(code)

/** The categories with products for a vehicle. */
export function categoriesFor(code: string) {
  const kinds = new Set(products.filter(isFor(code)).map(({ kind }) => kind))
  return [...kinds].map((kind) => {
    const filter = { id: 'dovrik[CODIGOFIPE]', value: code, fixed: false }
    const link = `categoria/automotivo/${kind.id}?filtro=${encodeURIComponent(JSON.stringify([filter]))}`
    return { title: kind.title, value: numberOf(kind.id), link }
  })
}

const suitMost = [
  ['automotivo', 'baterias'],
  ['automotivo', 'som-automotivo'],
  ['bebes', 'cadeirinhas'],
  ['ferramentas', 'ferramentas-manuais'],
  ['eletroportateis', 'aspiradores'],
  ['celulares', 'carregadores'],
  ['mercado', 'limpeza'],
  ['automotivo', 'capacetes'],
  ['esporte', 'camping'],
]

/** The categories with products for nearly every vehicle. */
export const categoriesForMost = suitMost.flatMap(([department, name]) => {
  const kind = departments.flatMap(({ kinds }) => kinds).find(({ id }) => id === name)
  return kind ? [{ title: kind.title, link: `categoria/${department}/${name}` }] : []
})

/** Further fields of tyres and parts that the search can filter by, without offering them as filters. */
const features: Record<string, (product: Product) => string[]> = {
  'dovrik[CODIGOFIPE]': codesFitting,
  'extra.CODIGOFIPE': codesFitting,
  'extra.MEDIDA': (product) => [measureOf(product)],
  'extra.LARGURADOPNEU': (product) => [measureOf(product).slice(0, 3)],
  'extra.PERFILMM': (product) => [measureOf(product).slice(4, 6)],
  'extra.ARO': (product) => [measureOf(product).slice(7)],
}

export const vehicleFeature = (id: string, product: Product) => features[id]?.(product)
