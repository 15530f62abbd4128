/*
 * Shows a product's thumbnail plain, with a discount since it was saved, and with a badge, whose
 * address is made absolute from the page's own origin.
 */
import { ProductThumbnail } from '../../../src/content_blocks'
import { bargain, unrated } from '../sampleCells'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  plain: <ProductThumbnail product={unrated} />,
  'cheaper since it was saved': <ProductThumbnail product={{ ...unrated, favoriteDiscount: 12 }} />,
  'with a badge': (
    <ProductThumbnail
      product={{ ...bargain, badgeImage: `${location.origin}/pictures/tessik/2026/12/01/ivu10.png` }}
      brand="pilo"
    />
  ),
}
