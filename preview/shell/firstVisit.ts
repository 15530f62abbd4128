import { products } from '../../backends/catalogue/products'
import type { BrandKey } from '../../src/core/brand'
import { screenOf } from './screenOf'

const idsOfFirst = (count: number) => products.slice(0, count).map(({ id }) => id)

/** What leads to the screens that show nothing unless a link says what. */
const links: Record<string, () => string> = {
  Hotsite: () => 'navigation/hotsite/semana-da-casa',
  ProductList: () => `product-list?title=Mais%20vendidos&productIds=${idsOfFirst(12).join()}`,
  ProductPage: () => `produto/${idsOfFirst(1).join()}`,
}

/** The properties of a screen that is opened by its name alone. */
export function firstVisit(screen: string, brand: BrandKey) {
  const link = links[screen]?.()
  return link ? screenOf(`${brand}://${link}`, brand)?.props : undefined
}
