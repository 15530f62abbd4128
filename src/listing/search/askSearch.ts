import { fieldsOf, listOf, readNumber, readText } from '../../core/answers'
import { QuessalService } from '../../core/api'
import type { SearchAggregation } from './aggregations'
import { readAggregations } from './readAggregations'

export type FoundProduct = {
  id: string
  type?: string
  name?: string
  /** Of a sponsored product: the data that its press is reported with. */
  _meta?: { productId?: string; clickUrl?: string; queryString?: { sellerId?: string; key?: string } }
}
export type SearchedContent = {
  term?: string
  suggestions?: { term?: string; used?: boolean }[]
  /** The link that searches the typed term without correcting it. */
  _links?: { self?: { href?: string } }
}
export type SearchResponse = {
  products: FoundProduct[]
  aggregations?: SearchAggregation[]
  _result?: { total?: number; offset?: number }
  content?: SearchedContent
}

/** Runs a search. It rejects where no usable answer comes, which is not the same as nothing found. */
export async function askSearch(request: string): Promise<SearchResponse> {
  const reply = await new QuessalService('hotsite').fetchProductIds(request)
  const isAnswer = Array.isArray(reply.products) && Number(reply.errorCode) !== 500
  if (!isAnswer) throw new Error('Busca sem resposta')
  return readResponse(reply)
}

const readResponse = fieldsOf<SearchResponse>({
  products: listOf<FoundProduct>(
    {
      id: readText,
      type: readText,
      name: readText,
      _meta: fieldsOf({
        productId: readText,
        clickUrl: readText,
        queryString: fieldsOf({ sellerId: readText, key: readText }),
      }),
    },
    'id',
  ),
  aggregations: readAggregations,
  _result: fieldsOf({ total: readNumber, offset: readNumber }),
  content: fieldsOf({
    term: readText,
    suggestions: listOf({ term: readText }),
    _links: fieldsOf({ self: fieldsOf({ href: readText }) }),
  }),
})
