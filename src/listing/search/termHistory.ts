import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'

const keyOf = (customerId: string | null | undefined) => `@SEARCH_TERMS_HISTORY_KEY:${customerId ?? ''}`

/** What a customer searched for, newest first. */
export const getSearchTermsHistory = (customerId?: string | null) =>
  orElse('getSearchTermsHistory error - ', [], async () => {
    const terms = JSON.parse((await storage.read(keyOf(customerId))) ?? '[]') as unknown
    return Array.isArray(terms) ? (terms as string[]) : []
  })

export const updateSearchTermsHistory = (term: string | undefined, customerId?: string | null) =>
  orElse('updateSearchTermsHistory error - ', undefined, async () => {
    if (!term) return
    const terms = [term, ...(await getSearchTermsHistory(customerId))]
    await storage.write(keyOf(customerId), JSON.stringify(terms))
  })
