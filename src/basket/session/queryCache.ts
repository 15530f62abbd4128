import { QueryClient, skipToken, useQuery } from '@tanstack/react-query'
import { onCustomerChange } from '../../core/session'
import type { BasketConfig } from '../config/BasketConfig'
import type { BffSessionMeta } from '../bff/protocol'
import { beginCustomerEra } from './sessionSteps'

/** Under what the cache keeps each of its entries. */
export const queryKeys = {
  config: ['CONFIG'] as const,
  session: ['CREATE_BFF_SESSION'] as const,
  meta: (screen: string) => ['SESSION_META', screen] as const,
  screen: (screen: string, meta?: BffSessionMeta) => ['BFF_SCREEN', screen, meta] as const,
  store: (id: string) => ['STORE_CONFLICT_INFO', id] as const,
  agreedPlace: ['AGREED_PLACE'] as const,
}

let cache: QueryClient | undefined
/** The server-driven basket's answers, for as long as the process lives. Nothing is asked again by itself. */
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
      // A step that has ended, whose screen is gone, is of no use.
      mutations: { networkMode, gcTime: 1000 },
    },
  })
  onCustomerChange(() => forgetCustomer(client))
  return client
}

/** Leaves only the configuration. Screens that show are empty at once, and the session opens anew for them. */
function forgetCustomer(client: QueryClient) {
  beginCustomerEra()
  const isTheirs = ({ queryKey }: { queryKey: readonly unknown[] }) => queryKey[0] !== queryKeys.config[0]
  client.removeQueries({ predicate: (query) => isTheirs(query) && !query.getObserversCount() })
  void client.resetQueries({ predicate: isTheirs })
}

/** The session's record for a screen, as its last answer brought it. */
export const sessionMetaOf = (screen: string) =>
  queryCache().getQueryData<BffSessionMeta>(queryKeys.meta(screen))

/** The configuration of the open basket. */
export const runningConfig = () => queryCache().getQueryData<BasketConfig>(queryKeys.config) ?? {}

/** The same, for components to draw. */
export const useRunningConfig = () => useCached<BasketConfig>(queryKeys.config) ?? {}

/** An entry that is only ever written, never asked for. */
export const useCached = <Data>(queryKey: readonly unknown[]) =>
  useQuery<Data>({ queryKey, queryFn: skipToken }, queryCache()).data
