import type { PublishedItem } from '../../content_engine'

/** Which product a published item stands for; editors may have left it open. */
export const productIdOf = ({ productId }: PublishedItem) => (productId ? String(productId) : undefined)
