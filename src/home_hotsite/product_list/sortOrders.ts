import type { ProductCellRecord } from '../../core/api'

type Cells = readonly ProductCellRecord[]
/** The rank of a product; the lowest comes first. */
type Rank = (cell: ProductCellRecord) => number

const digitsOf = (text: string) => Number(text.replace(/\D/g, '') || NaN)
const centsOf: Rank = ({ price = '' }) => digitsOf(price)

const orders: [label: string, rank: Rank | null][] = [
  ['Recomendados pra você', null],
  ['Menor preço', centsOf],
  ['Maior preço', (cell) => -centsOf(cell)],
  ['Mais populares', ({ numReviews = 0 }) => -digitsOf(String(numReviews))],
  ['Melhor avaliados', ({ rating = 0 }) => -rating],
]
export const orderLabels = orders.map(([label]) => label)

/** The products in one of the orders, which is given by the position of its label. */
export type Orders = (order: number) => Cells

/** The products in each of the orders, sorted when an order is first asked for. */
export function sortOrders(cells: Cells): Orders {
  const made = new Map<number, Cells>()
  return (order) => {
    const known = made.get(order)
    if (known) return known
    const rank = orders[order]?.[1]
    const sorted = rank ? [...cells].sort((a, b) => compare(rank(a), rank(b))) : cells
    made.set(order, sorted)
    return sorted
  }
}

/** Products without a price come last. */
const compare = (a: number, b: number) => Number(isNaN(a)) - Number(isNaN(b)) || a - b || 0
