import { readNumber, readRecords } from '../../core/answers'
import { each, QuessalService, readFields, texts, within, type Readers } from '../../core/api'
import type { SearchAggregation } from './aggregations'
import { readAggregations } from './readAggregations'

export type FoundProduct = {
  id: string
  type?: string
  name?: string
  /** What a sponsored entry is paid with. */
  _meta?: { productId?: string; clickUrl?: string; queryString?: { sellerId?: string; key?: string } }
}
export type SearchedContent = {
  term?: string
  suggestions?: { term?: string; used?: boolean }[]
  /** Searches what the customer typed, as it was typed. */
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
  return readFields({ ...reply }, fields) as SearchResponse
}

const link = { _links: within({ self: within(texts('href')) }) }
const product: Readers = {
  ...texts('id', 'type', 'name'),
  _meta: within({ ...texts('productId', 'clickUrl'), queryString: within(texts('sellerId', 'key')) }),
}
const fields: Readers = {
  products: (value) => readRecords(value, (one) => readFields(one, product)).filter(({ id }) => id),
  aggregations: readAggregations,
  _result: within(each(readNumber, 'total', 'offset')),
  content: within({
    ...texts('term'),
    ...link,
    suggestions: (value) => readRecords(value, (one) => readFields(one, texts('term'))),
  }),
}
