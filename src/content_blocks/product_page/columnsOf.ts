import { textsOf } from '../../content_engine'
import type { ComponentData } from '../../core/api'

/** How many of a row's 12 columns a block takes on a phone, by the size that editors chose. */
const sizes = new Map<string | undefined, number>([
  ['Pequeno', 3],
  ['Médio', 6],
  ['Grande', 6],
  ['Gigante', 12],
])

/** The width of a grid's cells in twelfths: that of its size, or of so many to a row. */
export function columnsOf(grid: ComponentData) {
  const { xs = 'Padrão', size } = textsOf(grid, 'xs', 'size')
  const columns = xs === 'Padrão' ? sizes.get(size) : Math.floor(12 / Number(xs))
  return columns && columns <= 12 ? columns : 12
}
