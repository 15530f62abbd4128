import { useState } from 'react'
import { textsOf, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import { getV2SortByKeyWithValue } from '../../../core/listing_rules'
import { useLoad } from '../../../core/loading'
import { useNextCustomer } from '../../../core/session'
import { HotsiteService, type Shelf } from '../../../listing'

/**
 * The products of a published shelf; none where it gathers nothing or they can't be had. Where they tell whether they
 * are favourites, they are loaded anew for the next customer.
 */
export function useShelf(
  shelf: PublishedItem | undefined,
  configs: BlockConfigs = {},
  { fetchFavorites = true }: Pick<Shelf, 'fetchFavorites'> = {},
) {
  const { categoryId, tag, content, storeId, sortBy, limit } = textsOf(shelf)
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
