/*
 * Sends analytics to the shell's `ShellAnalytics` module. The exported functions fix an
 * operation's name and fill in defaults, then all go through `tell`, which checks that this shell
 * has the operation before calling it.
 */
import { callShell, shellOffers, type ShellModules } from '../shell'
import { tracked } from './tracked'

type Analytics = ShellModules['ShellAnalytics']
type Data = Record<string, unknown>

export const logEvent = (name: string, params: Data = {}) => tell('logEvent', name, params)
export const trackADBCouponAction = (data: Data = {}) => tell('trackADBCouponAction', data)
export const trackADBKelmOffers = (data: Data = {}) => tell('trackADBKelmOffers', data)
export const trackADBMobileFavoriteAction = (data: Data = {}) => tell('trackADBMobileFavoriteAction', data)
/**
 * The second argument is the same for all screens, so callers give the name only.
 */
export const trackAdbMobileScreen = (screen: string) => tell('trackAdbMobileScreen', screen, 'APP')
export const trackAdbState = (state: string, data: Data = {}) => tell('trackState', state, data)
export const trackFBSitePage = (page: string) =>
  tell('logEventOnFacebook', 'fb_mobile_achievement_unlocked', { fb_description: page })

/** Calls an operation of the shell's analytics; if this shell lacks it, that is only logged. */
function tell<Name extends keyof Analytics>(name: Name, ...args: Parameters<Analytics[Name]>) {
  // Asked first because `callShell` would skip a missing operation without a trace.
  if (shellOffers('ShellAnalytics', name)) {
    // `tracked` returns a wrapped function, hence the call at the end; without it nothing would be
    // sent.
    tracked(`ShellAnalytics.${name}`, () => callShell('ShellAnalytics', name, ...args))()
  } else {
    console.warn(`ShellAnalytics.${name} not found in native land`)
  }
}
