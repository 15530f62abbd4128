import { createAction, nanoid, type UnknownAction } from '@reduxjs/toolkit'
import type { PageLocation } from '../core/visit'
import type { VisitContext } from './cookies'

/** What a screen of the page is opened with. */
export type RouteParams = {
  /** The product. */
  readonly id?: string
  readonly sellerId?: string
  /** For the shell's title bar. */
  readonly title?: string
  readonly query?: PageLocation['query']
  readonly context?: VisitContext | null
  readonly analytics?: { readonly pfm?: string }
  readonly [more: string]: unknown
}
export type Route = { readonly key: string; readonly routeName: string; readonly params: RouteParams }
/** The page's screens, one over the other; the one at the index is in front. */
export type Stack = { readonly index: number; readonly routes: readonly Route[] }

const routeOf = (routeName: string, params: RouteParams = {}): Route => ({ key: nanoid(), routeName, params })
export const stackOf = (routeName: string, params?: RouteParams): Stack => ({
  index: 0,
  routes: [routeOf(routeName, params)],
})
export const currentRoute = ({ index, routes }: Stack) => routes[index]

/** Opens a screen over the one in front. */
export const navigate = createAction('NAVIGATE', (routeName: string, params?: RouteParams) => ({
  payload: routeOf(routeName, params),
}))
export const navigateBack = createAction('NAVIGATE_BACK')

export function nav(state: Stack = { index: 0, routes: [] }, action: UnknownAction): Stack {
  const { index, routes } = state
  if (navigate.match(action)) return { index: index + 1, routes: [...routes, action.payload] }
  if (navigateBack.match(action) && index > 0) return { index: index - 1, routes: routes.slice(0, index) }
  return state
}
