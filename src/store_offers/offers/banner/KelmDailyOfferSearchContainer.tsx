/*
 * Asks the back end for the offer that matches a search and draws it with KelmOffer once it is
 * ready. The term is the key of SearchOffer, so a new term mounts a new one, and a late answer for
 * the old term can't appear under the new.
 */
import { View, type ViewStyle } from 'react-native'
import { BFFApiClient } from '../../../core/api'
import { logFailure } from '../../../core/failures'
import { readOffer } from '../readOffer'
import { useOfferAnswer } from '../useOfferAnswer'
import { KelmOffer } from './KelmOffer'

/** The stores' offer that fits a search, above the results; nothing where there is none. */
export const KelmDailyOfferSearchContainer = ({ searchTerm }: { searchTerm: string }) =>
  searchTerm ? <SearchOffer key={searchTerm} term={searchTerm} /> : null

function SearchOffer({ term }: { term: string }) {
  const { state } = useOfferAnswer(() => fetchOffer(term))
  if (state.status !== 'ready') return null
  return (
    <View style={block}>
      <KelmOffer featuredOffer={state.data.answer} screenName="search" />
    </View>
  )
}

async function fetchOffer(term: string) {
  try {
    const { data } = await new BFFApiClient('search').fetchKelmOfferBySearchTerm(term)
    return readOffer(data)
  } catch (failure) {
    // A failed request is logged and then counts as no offer, so it doesn't reach the caller as an
    // error.
    logFailure(`Falha ao buscar oferta com o termo [${term}]: `, failure)
    return undefined
  }
}

const block: ViewStyle = { width: '100%', marginVertical: 10, backgroundColor: 'white' }
