import { osName } from '../../platform/os'
import type { Breakpoint } from './medias'

// What callers ask of the place that the kit runs in. It is always a phone.
export const platform = osName
export const getOS = () => platform
export const getPlatform = () => 'native'
export const getDevice = () => 'mobile'
export const getBreakpoint = (): Breakpoint => 'xxs'
export const getCurrentDomain = () => ''
export const isMobile = () => true
export const isDesktop = () => false
export const isBrowser = () => false
