import { address } from '../../platform/address'
import { isEnabled } from '../config/isEnabled'
import { requestCreator } from '../store/calls/requestCreator'
import { suggestionsCall } from '../store/entities/suggestions'

type Terms = readonly {
  readonly term: string
  readonly _links?: { readonly slug?: { readonly href?: string } }
}[]

/** Loads what others search for in a product's category. */
export const fetchLumvar = requestCreator(suggestionsCall, (state, productId: string) => {
  const { endpoints, feature } = state.configuration
  const category = state.entities.velkor[productId]?.result?.breadcrumb?.at(-1)?.id
  if (!isEnabled(feature.suggestions) || !category) return undefined
  return {
    url: endpoints.lumvar + address`/category/${category}`,
    query: { limit: 8 },
    timeout: 1000,
    key: category,
    read: (terms: Terms) =>
      terms.map(({ term, _links }) => ({ title: term, text: term, href: _links?.slug?.href })),
  }
})
