import { productIdOf, productIdsOf, textsOf, type PublishedItem } from '../../../content_engine'
import { BFFService, type ProductCellRecord } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { getImageURL } from '../../../core/formats'
import { extraParams } from '../../../core/links'
import { labelOf } from '../pictures/labelOf'
import type { GallerySlide } from './GallerySlide'

const isProduct = ({ type }: PublishedItem) => type === 'zemba-product' || type === 'zemba-product-banner'

/** The slides of a published slideshow, with their products loaded; one whose product is missing is left out. */
export const galleryHelper = (children: PublishedItem[], screen: string) =>
  orElse('galleryHelper error: ', undefined, async () => {
    const cells = await new BFFService(screen).fetchProductCells(productIdsOf(children.filter(isProduct)))
    return children.flatMap((child) => slideOf(child, cells))
  })

function slideOf(child: PublishedItem, cells: ProductCellRecord[]): GallerySlide[] {
  const marks = extraParams(child)
  if (isProduct(child)) {
    const cell = cells.find(({ prodId }) => prodId === productIdOf(child))
    if (!cell) return []
    if (child.type === 'zemba-product') return [{ type: 'product', content: cell }]
    return [{ type: 'product-banner', content: { ...cell, extraParams: marks }, component: child }]
  }
  if (child.type === 'zemba-image') {
    const { linkUrl, link, backgroundColor } = textsOf(child)
    const content = {
      link: linkUrl || link,
      image: getImageURL(child),
      label: labelOf(child),
      extraParams: marks,
    }
    return [{ type: 'banner', backgroundColor, content }]
  }
  if (child.type === 'banner-card')
    return [{ type: 'department', component: { ...child, extraParams: marks } }]
  console.warn(`${child.type} not supported in zemba-slideshow gallery.`)
  return []
}
