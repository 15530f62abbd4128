import { isSearchURL } from '../../core/links'
import { formatSearchTerm, getSearchTermFromURL } from '../../core/listing_rules'
import { decodeText } from '../../platform/address'
import type { HotsiteScreenProps } from '../state/HotsitePage'

/** The page of a typed search, before the site knows it; none where the screen shows something else. */
export function searchPage({ slugURL = '', searchString, deepLink }: HotsiteScreenProps) {
  if (!isSearchURL(slugURL)) return undefined
  const term = searchString || decodeText(getSearchTermFromURL(slugURL))
  const query = deepLink?.query ? `&${deepLink.query}` : ''
  const encoded = encodeURIComponent(term)
  const path = formatSearchTerm(term).replace(/[%?#&/]/g, encodeURIComponent)
  return {
    term,
    slugResult: {
      type: 'search',
      url: `/busca?s_term=${encoded}${query}&sourcetype=search`,
      slugUrl: `/busca/${path}?rc=${encoded}&sourcetype=search`,
    },
  }
}
