import { orElse } from '../../core/failures'
import { AppContext } from '../../core/shell'
import { getSearchTermsHistory } from '../../listing'

/** What the customer searched for, newest first. */
export const SearchTermsHistoryDataSource = () =>
  orElse('SearchTermsHistoryDataSource error', null, async () => {
    const credentials = await AppContext.getCredentials()
    if (!credentials) throw new Error('Sessão desconhecida')
    return getSearchTermsHistory(credentials.customerId)
  })
