import { formatSkus, type Picture, type SkuAnswer } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { extractVideoUrl } from './videos'
import { isHardcover, type AttributeGroups, type ProductProperty } from './attributes'
import { isDigital, type Breadcrumb } from './categories'

type ProductBase = {
  readonly id: string
  readonly name: string
  readonly attributes?: AttributeGroups | null
  readonly images?: readonly Picture[] | null
  readonly tags?: readonly string[] | null
  readonly rating?: { readonly average?: number; readonly reviews?: number } | null
  /** Who sells it: the group ("QARV"), others ("MARKETPLACE") or both ("MIXED"). */
  readonly sellerTypeClassification?: string
  readonly saleClassification?: string
  /** The pictures of each colour, size and flavour. */
  readonly variations?: Readonly<Record<string, readonly Picture[]>>
  /** In centimetres. */
  readonly dimensions?: { readonly height?: number; readonly width?: number; readonly depth?: number } | null
  /** For products marked "eligible", the page asks for the customer's vehicle. */
  readonly vertical?: { readonly minigarage?: string } | null
  /** The addresses of its manuals. */
  readonly manuals?: readonly string[] | null
  /** The address of a book's first chapter. */
  readonly firstChapter?: string | null
  /** The vehicles that the product fits. */
  readonly bramlin?: readonly { readonly type?: string; readonly content?: string }[] | null
}
export type ProductCategory = {
  readonly id?: string
  readonly name?: string
  readonly breadcrumb?: Breadcrumb | null
}

/** A product in its back end's format. */
export type ProductAnswer = Omit<ProductBase, 'images' | 'name'> & {
  readonly name?: string
  readonly images?: readonly Picture[] | null
  readonly category?: ProductCategory | null
  readonly skus?: readonly SkuAnswer[] | null
  readonly videos?: readonly string[] | null
  readonly description?: unknown
}

/** A product as the page stores it. */
export type ProductRecord = ProductBase & {
  readonly category: ProductCategory & { readonly breadcrumb: Breadcrumb }
  readonly skus: readonly string[]
  readonly video?: string
  readonly isFashionItem: boolean
  readonly exclusivePrime: boolean
  readonly digital: boolean
  readonly hardcover?: ProductProperty
}

/** Converts a product for the page. Its SKUs are stored separately, and the description has its own request. */
export function formatProduct(
  { description: _description, name = '', ...product }: ProductAnswer,
  configuration: ProductConfiguration,
): ProductRecord {
  const category = { ...product.category, breadcrumb: product.category?.breadcrumb ?? [] }
  const known = [configuration.recommendedProductTag, ...(configuration.gift?.tags ?? [])]
  return {
    ...product,
    name,
    images: product.images ?? undefined,
    category,
    isFashionItem: isFashionItem(product.skus),
    skus: (product.skus ?? []).map(({ id }) => id),
    video: extractVideoUrl(product.videos),
    exclusivePrime: Boolean(product.tags?.includes('prime-exclusivo')),
    digital: isDigitalProduct({ category }, configuration),
    hardcover: isHardcover(product),
    tags: product.tags?.filter((tag) => known.includes(tag)),
  }
}

export const isFashionItem = (skus?: readonly SkuAnswer[] | null) =>
  formatSkus(skus).some(({ diffs }) => diffs.some(({ type }) => type.indexOf('Moda') > 0))

export const isDigitalProduct = (
  { category }: { readonly category?: ProductCategory | null },
  configuration: ProductConfiguration,
) => isDigital(configuration, category?.breadcrumb ?? [])

export const isRecommendedProduct = (
  { tags }: Pick<ProductBase, 'tags'>,
  { recommendedProductTag }: ProductConfiguration,
) => Boolean(tags?.includes(recommendedProductTag))
