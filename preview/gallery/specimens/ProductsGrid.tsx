/*
 * Shows the grid with the same phones in two layouts, and once with an empty list of products.
 */
import { ProductsGrid } from '../../../src/content_blocks'
import { BrandManager } from '../../../src/core/brand'
import { phones, publishedProducts } from '../samplePublications'
import type { Specimens } from '../specimen'

/**
 * The list layout is asked for by hotsiteType and dailyOfferType together; the brand is read once,
 * as the module loads.
 */
export const specimens: Specimens = {
  'an odd number of products': (
    <ProductsGrid publicationData={publishedProducts('zemba-product-grid', phones)} />
  ),
  'on the offer page of some brands, as a list': (
    <ProductsGrid
      publicationData={publishedProducts('zemba-product-grid', phones)}
      hotsiteType="offer"
      configs={{ brand: BrandManager.brand, dailyOfferType: 'cell' }}
    />
  ),
  'without an answer': <ProductsGrid publicationData={publishedProducts('zemba-product-grid', [])} />,
}
