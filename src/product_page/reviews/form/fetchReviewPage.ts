import { fetchJSON } from '../../requests/requests'
import { formatPage } from '../../product/formatPage'
import { formatProduct } from '../../product/formatProduct'
import { readProduct } from '../../loading/readProduct'
import { getProductApiUrl } from '../../loading/productAddresses'
import { ask } from '../../store/calls/ask'
import { pageCall } from '../../store/entities/catalogue'
import type { PageThunk } from '../../store/productState'

/** Loads the product that a review is about, unless it is cached. */
export const fetchReviewPage =
  ({ id }: { readonly id: string }): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities, session } = getState()
    if (entities.products[id]) return
    async function load() {
      const url = getProductApiUrl({ id, configuration })
      const { body } = await fetchJSON<unknown>(url, { headers: { 'x-tid': session.xtid } })
      const product = formatProduct(readProduct(body), configuration)
      return { page: formatPage({ type: 'review', product, configuration }), product }
    }
    await dispatch(ask(pageCall, `review/${id}`, load))
  }
