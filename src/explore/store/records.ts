import type { ProductCellRecord } from '../../core/api'
import type { BrandKey } from '../../core/brand'

/** The shell's settings for the feed: the brand, and the addresses of the back ends. */
export type ExploreConfigs = Partial<
  Record<
    | 'api_key'
    | 'quessal_endpoint'
    | 'product_cell_endpoint'
    | 'product_endpoint'
    | 'freight_endpoint'
    | 'seller_endpoint'
    | 'customer_endpoint'
    | 'onboarding_endpoint'
    | 'customer_clusters_endpoint'
    | 'address_endpoint'
    | 'vorla_endpoint'
    | 'appVersion'
    | 'appBuildNumber'
    | 'userId',
    string
  >
> & { brand?: BrandKey; use_ian_recommendations?: boolean | string; books_tinder_by_tag?: boolean | string }

export type ClusterCategory = {
  category_id?: string
  /** Separated by commas. */
  search_terms?: string
  products_per_page?: string
  /** A label such as "MENOR PREÇO". */
  sort_type?: string
  tag?: string
  min_price?: string
  max_price?: string
}

/** A profile that customers choose. `title` is its id, `name` is what shows. */
export type CustomerCluster = {
  title: string
  name: string
  image?: string
  min_price?: string
  max_price?: string
  children: ClusterCategory[]
  isSaved?: boolean
}

export type SkuRecord = { value: string; name?: string; image?: string; stock?: string }

/** A product of the feed. `request_id` marks those that the recommendation vendor proposed. */
export type ExploreProduct = Omit<ProductCellRecord, 'productSku'> & {
  productSku?: string | SkuRecord
  request_id?: string
  skus?: SkuRecord[]
  marketplace?: { partners?: { id: string; name?: string }[] }
  breadcrumbs?: { id: string }[]
  /** The seller's text, as HTML. */
  description?: string
  ratingPercent?: number
}
