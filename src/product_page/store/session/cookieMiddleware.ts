import type { Middleware } from '@reduxjs/toolkit'
import { cookieJar } from '../../../core/cookies'
import { orElse } from '../../../core/failures'
import { placeCookies } from '../../../offers'
import { CEP_COOKIE, setCookie } from './cookies'

/** The customer's token is never stored on the device. */
const tokenName = 'customer.api.token'

/**
 * Stores each cookie on the device before it reaches the state. The dispatch resolves once that is done. If the device
 * can't store a cookie, it lasts until the app is closed.
 */
export const cookieMiddleware: Middleware = () => (next) => (action) => {
  if (!setCookie.match(action) || action.payload.name === tokenName) return next(action)
  const { name, value } = action.payload
  const jar = name === CEP_COOKIE ? placeCookies : cookieJar
  const write = () => (value === undefined ? cookieJar.remove(name) : jar.set(name, value))
  return orElse('ProductPage', undefined, write).then(() => next(action))
}
