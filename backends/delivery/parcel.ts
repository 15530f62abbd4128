import type { Product } from '../catalogue/products'

/** How heavy a product is for delivery. */
export type Weight = 'light' | 'medium' | 'heavy'

const heavy = ['moveis', 'eletrodomesticos']
const medium = ['tv-e-video', 'eletroportateis', 'automotivo', 'ferramentas', 'pet']
/** Kinds that are lighter, or heavier, than the rest of their department. */
const exceptions: Record<string, Weight> = {
  luminarias: 'light',
  cadeiras: 'medium',
  bicicletas: 'medium',
  'tv-box': 'light',
  videogames: 'light',
  impressoras: 'medium',
}

export function weightOf({ department, kind }: Pick<Product, 'department' | 'kind'>): Weight {
  const own = exceptions[kind.id]
  if (own) return own
  if (heavy.includes(department.id)) return 'heavy'
  return medium.includes(department.id) ? 'medium' : 'light'
}
