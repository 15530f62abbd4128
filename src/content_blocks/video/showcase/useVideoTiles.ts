import {
  productIdOf,
  productIdsOf,
  textsOf,
  useProductCells,
  type PublishedItem,
} from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { getImageURL } from '../../../core/formats'
import { labelOf } from '../../media/pictures/labelOf'
import { productQueue } from './productQueue'

/** What stands under a video: a picture that leads to a product or to a link, or the way to more products. */
export type VideoTile = {
  picture?: string | null
  name?: string
  prodId?: string
  link?: string
  isMore?: boolean
}

/** The tiles under a video; of its products only the first that can be bought. */
export function useVideoTiles(component: PublishedItem | null | undefined, screen: string): VideoTile[] {
  const items = component?.children ?? []
  const { showMoreUrl } = textsOf(component, 'showMoreUrl')
  const { loading, cells } = useProductCells(productIdsOf(items), screen)
  if (loading) return []
  const products = productQueue(cells)
  const tiles = items.flatMap((item) => tileOf(item, products) ?? [])
  return cells.length && showMoreUrl ? [...tiles, { link: showMoreUrl, isMore: true }] : tiles
}

function tileOf(item: PublishedItem, products: ProductCellRecord[]): VideoTile | undefined {
  const { type, linkUrl, link } = textsOf(item)
  const productId = productIdOf(item)
  if (productId) {
    const product = products.find(({ prodId }) => prodId === productId)
    return product && { picture: product.image, name: product.name, prodId: productId }
  }
  const picture = type === 'zemba-image' && getImageURL(item)
  return picture ? { picture, name: labelOf(item), link: linkUrl || link } : undefined
}
