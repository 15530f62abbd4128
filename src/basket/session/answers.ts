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

/** Keeps an answer under the screen that it names. */
export function storeAnswer(answer: BffScreenResponse) {
  const { screen = '', meta } = answer
  // Its former answers are of no use any more, but for the one that still shows.
  queryCache().removeQueries({
    queryKey: queryKeys.screen(screen).slice(0, 2),
    predicate: (query) => !query.getObserversCount(),
  })
  queryCache().setQueryData(queryKeys.screen(screen, meta), answer)
  keepMeta(screen, meta)
}

/** Makes a record the one that a screen shows and acts with. Without one the screen has nothing to show. */
export function keepMeta(screen: string, meta?: BffSessionMeta) {
  const queryKey = queryKeys.meta(screen)
  if (meta) queryCache().setQueryData(queryKey, meta)
  else void queryCache().resetQueries({ queryKey, exact: true })
}

/** The screen of the basket that an answer names; none where the app doesn't know it. */
export const routeOf = ({ screen }: BffScreenResponse) => routes.find((name) => name === screen)

/** The screen of the basket that an answer leads to; none when that shows already. */
function destinationOf(answer: BffScreenResponse) {
  const route = routeOf(answer)
  return route === getCurrentRoute() ? undefined : route
}

/** Who has gone on since `place` stays there, unless the basket ran empty. */
const mayLeadTo = (route: RouteName, place: string | null) =>
  route === EMPTY_BASKET || place === getCurrentRoute()

/** Shows the screen that a step led to, which was taken at a place. */
export function openScreenOf(answer: BffScreenResponse, place: string | null) {
  const route = destinationOf(answer)
  if (route && mayLeadTo(route, place)) navigateTo(route)
}

/** Puts the screen that the session names in the place of the one that it was asked from, whose dialog goes with it. */
export function replaceByScreenOf(answer: BffScreenResponse, place: string | null) {
  const route = destinationOf(answer)
  if (!route || !mayLeadTo(route, place)) return
  modalProps.hideModal()
  // Customers leave from a basket: nothing of the former session stays below it.
  if (route === BASKET || route === EMPTY_BASKET) navigateAndResetStack(route)
  else navigateReplacingStack(route)
}

/** What a back end refused is worth another try, not what failed in the app. Nobody waits for a late one again. */
export const mayRetry = (failures: number, failure: unknown) =>
  failure instanceof HttpError && !isLate(failure) && failures < (runningConfig().maxQueryRetries ?? 0)

/** Asks for a screen again, as the session describes it now; it shows its former answer until then. */
export async function restoreScreen(screen: string) {
  const meta = sessionMetaOf(screen)
  if (!meta) return
  const queryKey = queryKeys.screen(screen, meta)
  const answer = await queryCache()
    .query({ queryKey, queryFn: () => restore(meta), retry: mayRetry, staleTime: 0 })
    .catch(() => undefined)
  if (!answer?.screen || answer.screen === screen) return
  // What it showed is gone, as a basket that was emptied elsewhere.
  storeAnswer(answer)
  replaceByScreenOf(answer, screen)
}

async function restore(meta: BffSessionMeta) {
  const answer = await restoreSessionFromMeta(meta)
  if (!answer?.screen) throw new Error('Sessão desligada, ou sem tela')
  return answer
}
