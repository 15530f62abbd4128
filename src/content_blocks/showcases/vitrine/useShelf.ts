import { useState } from 'react'
import type { BlockConfigs, PublishedItem } from '../../../content_engine'
import { getV2SortByKeyWithValue } from '../../../core/listing_rules'
import { useLoad } from '../../../core/loading'
import { useNextCustomer } from '../../../core/session'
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

/**
 * The products of a published shelf; none where it gathers nothing or they can't be had. Where they tell whether they
 * are favourites, they are loaded anew for the next customer.
 */
export function useShelf(
  shelf: ShelfData = {},
  configs: BlockConfigs = {},
  { fetchFavorites = true }: Pick<Shelf, 'fetchFavorites'> = {},
) {
  const { categoryId, tag, content, storeId, sortBy, limit } = shelf
  const customerId = useNextCustomer()
  const [products, setProducts] = useState<HotsiteProducts>([])
  const { state } = useLoad(fetchFavorites && customerId, () =>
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
  if (state.status === 'ready' && state.data !== products) setProducts(state.data)
  return { loading: state.status === 'loading', products }
}
type HotsiteProducts = Awaited<ReturnType<typeof HotsiteService.fetchHotsiteProducts>>
