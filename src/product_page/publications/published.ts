import { productPageType } from '../../content_blocks'
import { PublicationProductCard } from './PublicationProductCard'

/** A product among what is published on a product's page. */
export const publishedProduct = productPageType(() => PublicationProductCard)
