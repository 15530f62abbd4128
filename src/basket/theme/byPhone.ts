import { osName } from '../../platform/os'
import { screenHeight } from '../../platform/screenSize'

/** Picks a measure for Android, for iPhones, or for iPhones with a notch. */
export function byPhone(android: number, iPhone: number, notched: number) {
  if (osName !== 'ios') return android
  return screenHeight() < 812 ? iPhone : notched
}
