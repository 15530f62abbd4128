import type { BlockConfigs, PublishedItem } from '../../../content_engine'
import { getV2SortByKeyWithValue } from '../../../core/listing_rules'
import { useLoad } from '../../../core/loading'
import { HotsiteService, type Shelf } from '../../../listing'

/** A published shelf: what it gathers, how it is sorted, and how it presents itself. */
export type ShelfData = PublishedItem &
  Pick<Shelf, 'categoryId' | 'tag' | 'content' | 'storeId' | 'sortBy' | 'limit'> & {
    viewType?: string
    isPickupStore?: string
    shelfTitle?: string
    seeMoreLink?: string
    buttonText?: string
    buttonLink?: string
    descriptionText?: string
  }

/** The products of a published shelf; none where it gathers nothing or they can't be had. */
export function useShelf(
  shelf: ShelfData = {},
  configs: BlockConfigs = {},
  { fetchFavorites = true }: Pick<Shelf, 'fetchFavorites'> = {},
) {
  const { categoryId, tag, content, storeId, sortBy, limit } = shelf
  const { state } = useLoad('', () =>
    HotsiteService.fetchHotsiteProducts(configs, {
      categoryId,
      tag,
      content,
      storeId,
      sortBy: getV2SortByKeyWithValue(sortBy),
      limit: limit || 20,
      fetchFavorites,
    }),
  )
  return { loading: state.status === 'loading', products: state.status === 'ready' ? state.data : [] }
}
