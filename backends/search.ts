/*
 * Serves three read-only routes: product search, search terms for a category, and a seller's
 * details with their score. A search reads its filters, perhaps corrects the words, and hands the
 * same question to both the product search and the aggregations, so the two describe the same
 * result. Links in the answer are rebuilt from the request's own parameters, with the filters
 * written in the form that the route reads back.
 */
import { categoryOf } from './catalogue/categories'
import { departments } from './catalogue/departments'
import { aggregate } from './catalogue/aggregate'
import { searchProducts, type Filter } from './catalogue/search'
import { scoreOf, sellers } from './catalogue/sellers'
import { correctTerm } from './catalogue/correctTerm'
import { partOf } from './partOf'
import { backEnd } from './world'

/** Parameters of a single request, which the links in its answer must not repeat. */
const perRequest = /^(?:limit|offset|aggregation|filter|c_.*)$/

/** Finds products by words and filters. Gives their ids, and the filters that would narrow the result. */
export const search = backEnd()
  .get('/search', (context) => {
    const query = context.req.query()
    const { content = '', sortBy, sortSeed, limit = '24', offset = '0', aggregation = '', suggestion } = query
    // The parameter may be repeated, once per filter. One that can't be read adds nothing, and the
    // search goes on with the rest.
    const filters = (context.req.queries('filter') ?? []).flatMap((text) => readFilter(text))
    // Stays undefined unless the request asks for suggestions, and the words are then searched as
    // typed.
    const corrected = suggestion === 'true' ? correctTerm(content) : undefined
    const asked = { content: corrected ?? content, filters, sortBy, sortSeed }
    const found = searchProducts(asked)
    // Old filters are left out because each link adds its complete list again. Without limit and
    // offset, a link to a narrower result starts at its first page.
    const given = Object.entries(query).filter(([name]) => !perRequest.test(name))
    const link = (next: Filter[], parameters = given) =>
      `/search?${new URLSearchParams([...parameters, ...next.map((one) => ['filter', JSON.stringify(one)])])}`
    // Following this link searches the typed words without correction, since `suggestion=true`
    // becomes `suggestion=false`. The parameter isn't added when the request had none.
    const asTyped = given.map(([name, value]): [string, string] => [
      name,
      name === 'suggestion' ? 'false' : value,
    ])
    // The total counts everything found, before the page is cut out. The one-day delivery filter
    // is offered only when the request has a non-empty `oneDayDelivery`.
    return context.json({
      products: partOf(found, { limit, offset }, 24).map(({ id }) => ({ id, type: 'product' })),
      _result: { total: found.length, limit: Number(limit), offset: Number(offset) },
      content: content && {
        term: content,
        suggestions: corrected ? [{ term: corrected, used: true }] : undefined,
        _links: { self: { href: link(filters, asTyped) } },
      },
      aggregations: aggregation.includes('disable')
        ? undefined
        : aggregate(asked, link).filter(({ id }) => id !== 'one_day_delivery' || query.oneDayDelivery),
    })
  })
  .get('/suggestions/category/:id', (context) => {
    const id = categoryOf(context.req.param('id'))
    // An unknown category finds no kind, which leads to an empty list of terms, not an error.
    const kind = departments.flatMap(({ kinds }) => kinds).find((one) => one.id === id)
    const terms = kind?.brands.map((brand) => `${kind.label} ${brand}`) ?? []
    return context.json(
      terms.slice(0, Number(context.req.query('limit') ?? 8)).map((term) => ({
        term,
        _links: { slug: { href: `/busca/${encodeURIComponent(term)}` } },
      })),
    )
  })
  .get('/run-query/catalogo/seller-rating/3', (context) => {
    const seller = sellers.find(({ id }) => id === context.req.query('id'))
    // An unknown seller is reported in the body, with the normal status 200.
    if (!seller) return context.json({ seller: { details: { success: false } } })
    const { name, city, state, id } = seller
    return context.json({
      seller: {
        details: { success: true },
        result: {
          name,
          description: `${name} vende de ${city}, ${state}, para todo o Brasil.`,
          policy: {
            delivery: 'Os pedidos saem em até 2 dias úteis.',
            exchange: 'Troca grátis em até 7 dias depois da entrega.',
          },
          image: { main: `${context.var.origin}/pictures/bag/2f6fd0.svg` },
        },
      },
      rating: { result: { score: scoreOf(id) } },
    })
  })

function readFilter(text: string): Filter[] {
  try {
    const filter = JSON.parse(text) as Filter
    // The text `null` parses, but reading its id throws, so it ends in the catch and is dropped
    // like broken JSON.
    return filter.id ? [filter] : []
  } catch {
    return []
  }
}
