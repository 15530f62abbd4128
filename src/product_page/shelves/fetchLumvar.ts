import { fieldsOf, listOf, readText } from '../../core/answers'
import { address } from '../../platform/address'
import { isEnabled } from '../config/isEnabled'
import { requestCreator } from '../store/calls/requestCreator'
import { suggestionsCall } from '../store/entities/suggestions'

type Slug = { readonly href?: string }
type Links = { readonly slug?: Slug }
type Term = { readonly term: string; readonly _links?: Links }
const readTerms = listOf<Term>(
  { term: readText, _links: fieldsOf<Links>({ slug: fieldsOf<Slug>({ href: readText }) }) },
  'term',
)

/** Loads the popular searches in a product's category. */
export const fetchLumvar = requestCreator(suggestionsCall, (state, productId: string) => {
  const { endpoints, feature } = state.configuration
  const category = state.entities.velkor[productId]?.result?.breadcrumb?.at(-1)?.id
  if (!isEnabled(feature.suggestions) || !category) return undefined
  return {
    url: endpoints.lumvar + address`/category/${category}`,
    query: { limit: 8 },
    timeout: 1000,
    key: category,
    read: (terms: unknown) =>
      readTerms(terms).map(({ term, _links }) => ({ title: term, text: term, href: _links?.slug?.href })),
  }
})
