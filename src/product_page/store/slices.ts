import { combineReducers } from '@reduxjs/toolkit'
import { configuration } from './configuration'
import { cookies } from './cookies'
import { nav } from './navigation'

/** What all open product pages share, a reducer for each part. */
export const sharedSlices = {
  configuration,
  device: () => 'app' as const,
  session: combineReducers({ cookies }),
}

/** What each open product page has for itself, so that going back finds it as it was left. */
export const pageSlices = {
  nav,
}
