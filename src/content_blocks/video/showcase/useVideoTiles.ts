import { productIdOf, productIdsOf, type PublishedItem } from '../../../content_engine'
import { BFFService } from '../../../core/api'
import { getImageURL } from '../../../core/formats'
import { useLoad } from '../../../core/loading'
import { productQueue } from './productQueue'

/** What stands under a video: a picture that leads to a product or to a link, or the way to more products. */
export type VideoTile = {
  picture?: string | null
  name?: string
  prodId?: string
  link?: string
  isMore?: boolean
}
export type VideoData = PublishedItem & {
  videoUrl?: string
  videoURL?: string
  backgroundMobile?: string
  showMoreUrl?: string
}

/** The tiles under a video; of its products only the first that can be bought. */
export function useVideoTiles({ children, showMoreUrl }: VideoData, screen: string) {
  const { state } = useLoad('', () => loadTiles((children ?? []).filter(Boolean), showMoreUrl, screen))
  return state.status === 'ready' ? state.data : []
}

async function loadTiles(children: PublishedItem[], showMoreUrl: string | undefined, screen: string) {
  const cells = await new BFFService(screen).fetchProductCells(productIdsOf(children))
  const products = productQueue(cells)
  const tiles = children.flatMap((child): VideoTile[] => {
    const { type, title, linkUrl, link } = child as TileData
    const productId = productIdOf(child)
    if (productId) {
      const product = products.find(({ prodId }) => prodId === productId)
      return product ? [{ picture: product.image, name: product.name, prodId: productId }] : []
    }
    const picture = type === 'zemba-image' && getImageURL(child)
    return picture ? [{ picture, name: title, link: linkUrl || link }] : []
  })
  return cells.length && showMoreUrl ? [...tiles, { link: showMoreUrl, isMore: true }] : tiles
}
type TileData = PublishedItem & { linkUrl?: string; link?: string }
