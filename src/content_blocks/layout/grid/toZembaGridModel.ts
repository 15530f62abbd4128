import type { ComponentData } from '../../../core/api'

/** What a layout grid draws: a published one as prepared here, or a navigation. */
export type GridModel = {
  id?: string
  type?: string
  /** The cells touch, and their borders lie on one another. */
  isZembaNavigation?: boolean
  content?: {
    numberOfColumns?: unknown
    /** Space between columns, beside the grid, between rows, above and below the grid. */
    innerHorizMargin?: boolean
    outerHorizMargin?: boolean
    innerVertMargin?: boolean
    outerVertMargin?: boolean
    gridBorderRadius?: boolean
    /** The window's width when absent. */
    width?: number
    children?: ComponentData[]
  }
}

const presets = new Map<unknown, number>([
  ['Pequeno', 4],
  ['Médio', 3],
  ['Grande', 2],
])

export function toZembaGridModel(component: ComponentData | null | undefined): GridModel | undefined {
  if (!component) return undefined
  const { _id: id, type, xs, numberOfColumns, options, width, children } = component
  const has = (option: string) =>
    (typeof options === 'string' || Array.isArray(options)) && options.includes(option)
  return {
    id,
    type,
    content: {
      numberOfColumns: xs === 'Padrão' ? (presets.get(numberOfColumns) ?? 1) : xs,
      innerHorizMargin: has('Espaçamento Interno'),
      outerHorizMargin: has('Espaçamento Lateral App'),
      innerVertMargin: !has('Sem Espaçamento Vertical Interno'),
      outerVertMargin: has('Espaçamento Externo'),
      gridBorderRadius: has('Bordas Arredondadas'),
      width: width as number | undefined,
      children,
    },
  }
}
