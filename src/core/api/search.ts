import type { Query } from '../../platform/address'
import { extrasOf } from '../config'
import { orElse, type Missing } from '../failures'
import { backEnd } from './http/backEnd'

/** The ids of the products found, and the filters that would narrow them. */
type SearchReply = {
  products?: { id: string }[]
  _result?: { total?: number; offset?: number }
  aggregations?: unknown[]
  content?: unknown
  errorCode?: unknown
}
type TagSearch = { productIdsArray?: string[]; totalIds?: number; aggregations?: unknown[] }
/** With a null `sortBy`, the back end chooses the order. */
type TagQuery = { tag: string; limit?: number; offset?: number; sortBy?: string | null }

/** The back end that searches products. */
export class QuessalApiClient {
  /** Aborts the last search that was started with a query text. */
  cancel: (() => void) | null = null
  private readonly products

  constructor(path: string) {
    this.products = backEnd(`${path}/quessalApiClient`)
  }

  search(query: Query) {
    return this.products.context().get<SearchReply>('/search', query)
  }

  searchWithQueryString(query: string) {
    const abort = new AbortController()
    this.cancel = () => abort.abort()
    return this.products.context({ signal: abort.signal }).get<SearchReply>(`/search${query}`)
  }

  fetchProductIds(query: string) {
    return this.products.basic().get<SearchReply>(`/search${query}`)
  }
}

/** Finds the ids of products; a search that fails finds nothing. */
export class QuessalService {
  private readonly client: QuessalApiClient

  constructor(screen: string) {
    this.client = new QuessalApiClient(`${screen}/quessalService`)
  }

  fetchProductIdsByTag({ tag, limit = 24, offset = 0, sortBy = 'relevance' }: TagQuery) {
    const nothing: Missing<TagSearch> = []
    return orElse('fetchProductIdsByTag error - ', nothing, async (): Promise<TagSearch> => {
      const { data } = await this.client.search({
        source: this.getSourceForSearchWithTag(),
        aggregation: { disable: true },
        filter: { fixed: true, value: tag, id: 'tag' },
        limit,
        offset,
        sortBy,
      })
      const { products = [], _result, aggregations = [] } = data
      return { productIdsArray: products.map(({ id }) => id), totalIds: _result?.total ?? 0, aggregations }
    })
  }

  /** Runs the search of a complete address or query string. */
  fetchProductIds(address: string) {
    const nothing: Missing<SearchReply> = []
    return orElse('fetchProductIds error - ', nothing, async () => {
      const [, query, ...more] = address.split('?')
      if (query === undefined || more.length) return nothing
      const { data } = await this.client.fetchProductIds(`?${query}`)
      return data || nothing
    })
  }

  getSourceForSearchWithTag() {
    return extrasOf<{ sourceForSearchWithTag: string }>('hotsite').sourceForSearchWithTag || 'vesmerhotsite'
  }
}
