import { aggregate, searchProducts, type Filter } from './catalogue/search'
import { backEnd } from './world'

/** Finds products by words and filters; answers their ids, and the filters that would narrow the result. */
export const search = backEnd().get('/search', (context) => {
  const { content, sortBy, limit = '24', offset = '0', aggregation = '' } = context.req.query()
  const filters = (context.req.queries('filter') ?? []).flatMap((text) => readFilter(text))
  const found = searchProducts({ content, filters, sortBy })
  const from = Number(offset)
  const link = (next: Filter[]) =>
    `/search?${new URLSearchParams([...(content ? [['content', content]] : []), ...next.map((one) => ['filter', JSON.stringify(one)])])}`
  return context.json({
    products: found.slice(from, from + Number(limit)).map(({ id }) => ({ id })),
    _result: { total: found.length, limit: Number(limit), offset: from },
    aggregations: aggregation.includes('disable') ? undefined : aggregate(found, filters, link),
  })
})

function readFilter(text: string): Filter[] {
  try {
    const filter = JSON.parse(text) as Filter
    return filter.id ? [filter] : []
  } catch {
    return []
  }
}
