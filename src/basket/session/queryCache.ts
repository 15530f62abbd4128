import { QueryClient, skipToken, useQuery, type Query } from '@tanstack/react-query'
import { onCustomerChange } from '../../core/session'
import type { BasketConfig } from '../config/BasketConfig'
import type { BffSessionMeta } from '../bff/protocol'
import { beginCustomerEra } from './sessionSteps'

/** The keys of the cache's entries. */
export const queryKeys = {
  config: ['CONFIG'] as const,
  session: ['CREATE_BFF_SESSION'] as const,
  meta: (screen: string) => ['SESSION_META', screen] as const,
  screen: (screen: string, meta?: BffSessionMeta) => ['BFF_SCREEN', screen, meta] as const,
  store: (id: string) => ['STORE_CONFLICT_INFO', id] as const,
  agreedPlace: ['AGREED_PLACE'] as const,
}

let cache: QueryClient | undefined
/** The cache of the server-driven basket, as long as the process lives. It never refetches anything by itself. */
export const queryCache = () => (cache ??= createCache())

function createCache() {
  const networkMode = 'always'
  const client = new QueryClient({
    defaultOptions: {
      queries: {
        networkMode,
        gcTime: Infinity,
        staleTime: Infinity,
        retryOnMount: false,
        refetchOnMount: false,
        refetchOnReconnect: false,
        refetchOnWindowFocus: false,
      },
      // Nobody needs a finished mutation once its screen is closed.
      mutations: { networkMode, gcTime: 1000 },
    },
  })
  onCustomerChange(() => forgetCustomer(client))
  return client
}

/** Removes everything but the configuration. Open screens are empty at once, and a new session opens for them. */
function forgetCustomer(client: QueryClient) {
  beginCustomerEra()
  forget(client, ({ queryKey }) => queryKey[0] !== queryKeys.config[0])
  void client.refetchQueries({ type: 'active' })
}

/** Removes the session with all that it said, and the configuration. */
export const forgetSession = () => forget(queryCache())

/** Entries that an open screen reads are only emptied: once removed, they would never tell it of a new session. */
function forget(client: QueryClient, isMeant: (entry: Query) => boolean = () => true) {
  const entries = client.getQueryCache()
  for (const entry of entries.getAll().filter(isMeant)) {
    if (entry.getObserversCount()) entry.reset()
    else entries.remove(entry)
  }
}

/** The session's record for a screen, from its last answer. */
export const sessionMetaOf = (screen: string) =>
  queryCache().getQueryData<BffSessionMeta>(queryKeys.meta(screen))

/** The configuration of the open basket. */
export const runningConfig = () => queryCache().getQueryData<BasketConfig>(queryKeys.config) ?? {}

/** The same as a hook. */
export const useRunningConfig = () => useCached<BasketConfig>(queryKeys.config) ?? {}

/** Reads an entry that is only written to the cache, never fetched. */
export const useCached = <Data>(queryKey: readonly unknown[]) =>
  useQuery<Data>({ queryKey, queryFn: skipToken }, queryCache()).data
