import { osName } from '../../platform/os'
import { screenHeight } from '../../platform/screenSize'

/** A measure for Android, for iPhones, and for those whose screen has a notch. */
export function byPhone(android: number, iPhone: number, notched: number) {
  if (osName !== 'ios') return android
  return screenHeight() < 812 ? iPhone : notched
}
