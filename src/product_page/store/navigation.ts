import { createAction, nanoid, type UnknownAction } from '@reduxjs/toolkit'
import type { PageQuery } from '../product/visit'
import type { VisitContext } from './session/cookies'

/** The parameters of a screen. */
export type RouteParams = {
  /** The product's id. */
  readonly id?: string
  readonly sellerId?: string
  readonly skuId?: string
  /** Shown in the shell's title bar. */
  readonly title?: string
  readonly query?: PageQuery
  readonly context?: VisitContext | null
  readonly analytics?: { readonly pfm?: string }
  readonly [more: string]: unknown
}
export type Route = { readonly key: string; readonly routeName: string; readonly params: RouteParams }
/** The page's stack of screens. The one at `index` is visible. */
export type Stack = { readonly index: number; readonly routes: readonly Route[] }

const routeOf = (routeName: string, params: RouteParams = {}): Route => ({ key: nanoid(), routeName, params })
export const stackOf = (routeName: string, params?: RouteParams): Stack => ({
  index: 0,
  routes: [routeOf(routeName, params)],
})
export const currentRoute = ({ index, routes }: Stack) => routes[index]

/** Opens a screen on top of the current one. */
export const navigate = createAction('NAVIGATE', (routeName: string, params?: RouteParams) => ({
  payload: routeOf(routeName, params),
}))

/** Opens a screen that replaces all open ones. */
export const openAlone = createAction('NAVIGATE_RESET', (routeName: string, params?: RouteParams) => ({
  payload: routeOf(routeName, params),
}))

type Way = { readonly query?: PageQuery; readonly key?: string }
/** Closes the current screen, or the one with `key` and those above it. `query` goes to the screen below. */
export const navigateBack = createAction('NAVIGATE_BACK', (way: Way = {}) => ({ payload: way }))

/** Adds to the current screen's address, which stores the chosen variations and condition. */
export const navigateUpdate = createAction('NAVIGATE_UPDATE', (query: PageQuery = {}) => ({ payload: query }))

/** Restarts every screen of the page, and discards the back ends' data, which may have caused a crash. */
export const restart = createAction('NAVIGATE_RESTART')

export function nav(state: Stack = { index: 0, routes: [] }, action: UnknownAction): Stack {
  const { index, routes } = state
  if (navigate.match(action) || openAlone.match(action)) {
    // All screens belong to the visit of the first one.
    const params = { context: routes[0]?.params.context, ...action.payload.params }
    const opened = { ...action.payload, params }
    const below = navigate.match(action) ? routes : []
    const isOpen = isInFront(state, opened) && (below.length > 0 || !index)
    return isOpen ? state : { index: below.length, routes: [...below, opened] }
  }
  if (navigateUpdate.match(action)) return withQuery(state, action.payload)
  if (restart.match(action))
    return { index, routes: routes.map(({ routeName, params }) => routeOf(routeName, params)) }
  if (!navigateBack.match(action)) return state
  const { key, query } = action.payload
  const left = key === undefined ? index : routes.findIndex((route) => route.key === key)
  if (left < 1) return state
  const back = { index: left - 1, routes: routes.slice(0, left) }
  return query ? withQuery(back, query) : back
}

/** Whether the requested screen is already the current one, so that a double tap opens it only once. */
function isInFront(stack: Stack, { routeName, params }: Route) {
  const front = currentRoute(stack)
  const isSame = (name: string) => JSON.stringify(params[name]) === JSON.stringify(front?.params[name])
  return front?.routeName === routeName && Object.keys(params).every(isSame)
}

function withQuery({ index, routes }: Stack, more: PageQuery): Stack {
  const change = (route: Route) => ({
    ...route,
    params: { ...route.params, query: mergeQuery(route.params.query, more) },
  })
  return { index, routes: routes.map((route, place) => (place === index ? change(route) : route)) }
}

/** A new value replaces the old one, whatever the letter case of its name. */
function mergeQuery(query: PageQuery = {}, more: PageQuery): PageQuery {
  const replaced = new Set(Object.keys(more).map((name) => name.toLowerCase()))
  const others = Object.entries(query).filter(([name]) => !replaced.has(name.toLowerCase()))
  return { ...Object.fromEntries(others), ...more }
}
