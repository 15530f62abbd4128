import { colours, type Colour } from '../catalogue/colours'
import type { Product } from '../catalogue/products'

/** Departments whose products stand on a table. */
const small = ['celulares', 'informatica', 'eletroportateis', 'livros', 'beleza', 'mercado', 'ferramentas']

/** A product's pictures in one of its colours, each in every size. They are drawn, and serve at any size. */
export function picturesOf(
  { kind, department }: Pick<Product, 'kind' | 'department'>,
  colour: Colour,
  origin: string,
) {
  const inUse = small.includes(department.id) ? 'on-table/' : 'at-home/'
  return ['', 'turned/', 'near/', inUse].map((view) => {
    const address = `${origin}/pictures/${kind.picture}/${view}${colours[colour].slice(1)}.svg`
    return { small: address, medium: address, big: address, large: address, extraLarge: address }
  })
}
