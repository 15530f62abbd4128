import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { Cookies } from '../../product/visit'

/** The cookies with the customer's postal code, and with whether it belongs to a saved address. */
export const CEP_COOKIE = 'persistentCep'
export const SELECTED_FROM_ADDRESSES = 'SELECTED_FROM_ADDRESSES'

/** Sets a cookie on the page and on the device, or removes it if there is no value. The device ignores `expires`. */
export const setCookie = createAction(
  'SET_COOKIE',
  (name: string, value?: string | boolean, expires?: Date) => ({
    payload: { name, value: value === undefined ? undefined : String(value), expires },
  }),
)
export const cookiesLoaded = createAction<Cookies>('LOAD_COOKIES_SUCCESS')

/** The shell's parameters for the visit. */
export type VisitContext = Readonly<Partial<Record<string, string>>>
export const loadContext = createAction('LOAD_CONTEXT', (context?: VisitContext | null) => ({
  payload: context ?? {},
}))

/** The cookies that are set from the shell's parameters. */
const ofContext = {
  qarvOpn: 'c_qarvOpn',
  qarvRegion: 'c_qarvRegion',
  c_prime: 'c_prime',
  c_finance: 'c_finance',
  qarvEPar: 'c_qarvEPar',
  qarvFranq: 'c_qarvFranq',
  c_trenmoRegion: 'c_trenmoRegion',
  c_macroRegion: 'c_macroRegion',
  c_mesoRegion: 'c_mesoRegion',
}

export function cookies(state: Cookies = {}, action: UnknownAction): Cookies {
  if (cookiesLoaded.match(action)) return { ...state, ...action.payload }
  if (setCookie.match(action)) return { ...state, [action.payload.name]: action.payload.value }
  if (!loadContext.match(action)) return state
  const given = Object.entries(ofContext).map(([name, key]) => [name, action.payload[key]])
  return { ...state, ...Object.fromEntries(given) }
}
