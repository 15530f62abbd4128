import { HttpError, isLate } from '../../platform/http'
import type { BffScreenResponse, BffSessionMeta } from '../bff/protocol'
import { BFF_SCREENS } from '../bff/vocabulary'
import {
  getCurrentRoute,
  navigateAndResetStack,
  navigateReplacingStack,
  navigateTo,
} from '../navigation/navigation'
import type { RouteName } from '../navigation/routes'
import { modalProps } from '../store/modalProps'
import { queryCache, queryKeys, runningConfig, sessionMetaOf } from './queryCache'
import { restoreSessionFromMeta } from './synchronizeSession'

const { BASKET, BASKET_SELECTION, TICKET, EMPTY_BASKET } = BFF_SCREENS
const routes: RouteName[] = [BASKET, BASKET_SELECTION, TICKET, EMPTY_BASKET]

/** Caches an answer for the screen that it names. */
export function storeAnswer(answer: BffScreenResponse) {
  const { screen = '', meta } = answer
  // Drops older answers for this screen, except one that still shows.
  queryCache().removeQueries({
    queryKey: queryKeys.screen(screen).slice(0, 2),
    predicate: (query) => !query.getObserversCount(),
  })
  queryCache().setQueryData(queryKeys.screen(screen, meta), answer)
  keepMeta(screen, meta)
}

/** Saves the session's record for a screen, which also selects the answer to show. Without one nothing shows. */
export function keepMeta(screen: string, meta?: BffSessionMeta) {
  const queryKey = queryKeys.meta(screen)
  if (meta) queryCache().setQueryData(queryKey, meta)
  else void queryCache().resetQueries({ queryKey, exact: true })
}

/** The screen that an answer names; undefined if the app doesn't know it. */
export const routeOf = ({ screen }: BffScreenResponse) => routes.find((name) => name === screen)

/** The screen that an answer leads to; undefined if it already shows. */
function destinationOf(answer: BffScreenResponse) {
  const route = routeOf(answer)
  return route === getCurrentRoute() ? undefined : route
}

/** Customers who have left the screen `place` meanwhile stay where they are, unless the basket is empty now. */
const mayLeadTo = (route: RouteName, place: string | null) =>
  route === EMPTY_BASKET || place === getCurrentRoute()

/** Opens the screen that an answer names. `place` is the screen that sent the request. */
export function openScreenOf(answer: BffScreenResponse, place: string | null) {
  const route = destinationOf(answer)
  if (!route || !mayLeadTo(route, place)) return
  // The choice among baskets follows one that was just emptied, so there is nothing to return to.
  if (route === BASKET_SELECTION) navigateAndResetStack(route)
  else navigateTo(route)
}

/** The same, but the screen replaces the current one and its dialog. */
export function replaceByScreenOf(answer: BffScreenResponse, place: string | null) {
  const route = destinationOf(answer)
  if (!route || !mayLeadTo(route, place)) return
  modalProps.hideModal()
  // A basket replaces all open screens, so that nothing of the former session stays below it.
  if (route === BASKET || route === EMPTY_BASKET) navigateAndResetStack(route)
  else navigateReplacingStack(route)
}

/** Retries failed answers, but neither timeouts nor errors in the app itself. */
export const mayRetry = (failures: number, failure: unknown) =>
  failure instanceof HttpError && !isLate(failure) && failures < (runningConfig().maxQueryRetries ?? 0)

/** Reloads a screen from the session. Its old answer shows until then. */
export async function restoreScreen(screen: string) {
  const meta = sessionMetaOf(screen)
  if (!meta) return
  const queryKey = queryKeys.screen(screen, meta)
  const answer = await queryCache()
    .query({ queryKey, queryFn: () => restore(meta), retry: mayRetry, staleTime: 0 })
    .catch(() => undefined)
  if (!answer?.screen || answer.screen === screen) return
  // The session answers with another screen if this one has nothing to show, such as a basket emptied elsewhere.
  storeAnswer(answer)
  replaceByScreenOf(answer, screen)
}

async function restore(meta: BffSessionMeta) {
  const answer = await restoreSessionFromMeta(meta)
  if (!answer?.screen) throw new Error('Sessão desligada, ou sem tela')
  return answer
}
