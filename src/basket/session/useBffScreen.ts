import { skipToken, useQuery } from '@tanstack/react-query'
import type { BffScreenResponse, BffSessionMeta } from '../bff/protocol'
import { QUERY_STATUS, type QueryStatus } from '../bff/vocabulary'
import { restoreScreen } from './answers'
import { queryCache, queryKeys, useCached } from './queryCache'

type ScreenOptions = {
  /** Treats an answer without components as a failure. */
  dontAllowEmptyComponents?: boolean
}

/** The session's last answer for a screen. `refetch` loads it again. */
export function useBffScreen(screen: string, { dontAllowEmptyComponents = false }: ScreenOptions = {}) {
  const meta = useCached<BffSessionMeta>(queryKeys.meta(screen))
  const queryKey = queryKeys.screen(screen, meta)
  const { data, isFetching, isError } = useQuery<BffScreenResponse>(
    { queryKey, queryFn: skipToken },
    queryCache(),
  )
  const isUsable = data && !isError && !(dontAllowEmptyComponents && !data.components?.length)
  return { data, isFetching, status: statusOf(), refetch: () => restoreScreen(screen) }

  function statusOf(): QueryStatus {
    if (isUsable) return QUERY_STATUS.SUCCESS
    if (isFetching) return QUERY_STATUS.LOADING
    return data || isError ? QUERY_STATUS.ERROR : QUERY_STATUS.IDLE
  }
}

/** Whether the session has answered for a screen yet. */
export const useHasSessionMeta = (screen: string) => Boolean(useCached(queryKeys.meta(screen)))
