import type { Middleware } from '@reduxjs/toolkit'
import { cookieJar } from '../../../core/cookies'
import { setCookie } from './cookies'

/** The customer's token never reaches the device's storage. */
const tokenName = 'customer.api.token'

/** Writes each cookie to the device before the store learns of it; the dispatch completes when both have it. */
export const cookieMiddleware: Middleware = () => (next) => (action) => {
  if (!setCookie.match(action) || action.payload.name === tokenName) return next(action)
  const { name, value } = action.payload
  const written = value === undefined ? cookieJar.remove(name) : cookieJar.set(name, value)
  return written.then(() => next(action))
}
