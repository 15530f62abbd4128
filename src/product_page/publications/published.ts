import { productPageType } from '../../content_blocks'
import { PublicationProductCard } from './PublicationProductCard'

/** The block type for products published on a product's page. */
export const publishedProduct = productPageType(() => PublicationProductCard)
