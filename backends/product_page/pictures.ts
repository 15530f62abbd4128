import { colours, type Colour } from '../catalogue/colours'
import type { Product } from '../catalogue/products'

const views = ['turned', 'near', 'at-home']

/** A product's pictures in one of its colours, each in every size. They are drawn, and serve at any size. */
export const picturesOf = ({ kind }: Pick<Product, 'kind'>, colour: Colour, origin: string) =>
  ['', ...views.map((view) => `${view}/`)].map((view) => {
    const address = `${origin}/pictures/${kind.picture}/${view}${colours[colour].slice(1)}.svg`
    return { small: address, medium: address, big: address, large: address, extraLarge: address }
  })
