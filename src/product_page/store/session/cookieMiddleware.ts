import type { Middleware } from '@reduxjs/toolkit'
import { cookieJar } from '../../../core/cookies'
import { orElse } from '../../../core/failures'
import { placeCookies } from '../../../offers'
import { CEP_COOKIE, setCookie } from './cookies'

/** The customer's token never reaches the device's storage. */
const tokenName = 'customer.api.token'

/**
 * Writes each cookie to the device before the store learns of it; the dispatch completes when that is done. What the
 * device can't keep holds for as long as the app is open.
 */
export const cookieMiddleware: Middleware = () => (next) => (action) => {
  if (!setCookie.match(action) || action.payload.name === tokenName) return next(action)
  const { name, value } = action.payload
  const jar = name === CEP_COOKIE ? placeCookies : cookieJar
  const write = () => (value === undefined ? cookieJar.remove(name) : jar.set(name, value))
  return orElse('ProductPage', undefined, write).then(() => next(action))
}
