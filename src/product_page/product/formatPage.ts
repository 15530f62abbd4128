import type { ProductConfiguration } from '../config/productConfiguration'
import { findSISById } from './storeInStore'
import type { ProductAnswer } from './formatProduct'
import { slugify } from './slugify'

/** A page about a product, as the store keeps it. Publications and recommendations are added later. */
export type PageRecord = {
  readonly type: string
  readonly id: string
  readonly robots: string
  readonly product?: string
  readonly title?: string
  readonly description?: string
  readonly components?: readonly string[]
  readonly storeInStore?: ReturnType<typeof findSISById>
  readonly slug?: string
  readonly canonical?: string
  readonly skus?: readonly string[]
  readonly reviews?: object
  readonly offers?: readonly string[]
  readonly buyboxField?: string
  readonly buyboxToken?: string
  readonly tessik?: Readonly<Record<string, unknown>>
  readonly recommendations?: Readonly<Record<string, unknown>>
  /** When the product's offers were requested, and the address used, which contains seller, region and subscription. */
  readonly asked?: { readonly address: string; readonly at: number }
}
type Product = Pick<ProductAnswer, 'id' | 'category'> & { readonly name: string }
type PageParts = {
  type: string
  product: Product
  configuration: ProductConfiguration
  skus?: readonly { readonly id: string }[]
  sellerId?: string
}

/** The first segment of each page's path. */
const routeWords = new Map([
  ['product', 'produto'],
  ['other_offers', 'parceiros'],
  ['services', 'garantia'],
  ['review', 'avaliacao'],
  ['report', 'denuncie'],
])

export function formatPage({ type, product, configuration, skus = [], sellerId }: PageParts): PageRecord {
  const isProductPage = type === 'product'
  return {
    type,
    id: `${type}/${product.id}`,
    product: product.id,
    robots: isProductPage ? '' : 'noindex, nofollow',
    title: getPageTitle(product, configuration),
    description: getPageDescription(product, configuration),
    components: isProductPage ? getProductPageComponents() : getDefaultComponents(),
    storeInStore: findSISById(configuration, sellerId),
    slug: `/${routeWords.get(type) ?? type}/${product.id}/${slugify(product.name)}`,
    skus: skus.map(({ id }) => id),
    reviews: {},
  }
}

export const formatHomePage = (): PageRecord => ({
  type: 'home',
  id: 'home',
  robots: '',
  slug: '/',
  canonical: '/',
})
export const formatNotFoundPage = (): PageRecord => ({ type: 'notfound', id: 'notfound', robots: '' })

export const getPageTitle = ({ name }: Product, { pageTitle }: ProductConfiguration) =>
  `${name} - ${pageTitle}.com`

/** The shortened name and the shop's slogan. A slogan that names the category is left out when there is none. */
export function getPageDescription({ name, category }: Product, { pageDescription }: ProductConfiguration) {
  const place = '{{deepestCategory}}'
  const isComplete = category?.name || !pageDescription.includes(place)
  const sentence = isComplete ? pageDescription.replace(place, () => category?.name ?? '') : ''
  return `${truncate(name, 60)} ${sentence}`
}

export const getDefaultComponents = () => ['page']
export const getProductPageComponents = () => ['page', 'recommendation', 'qarvAds', 'freight', 'sku']

/** The start of the text, two characters shorter than `length`. */
export const truncate = (text: string, length: number) => text.slice(0, length - 2)
