/*
 * Decides whether a display is small from its pixels, in either orientation.
 */
import { osName } from '../../platform/os'
import { pixelDensity } from '../../platform/pixelDensity'
import { screenHeight, screenWidth } from '../../platform/screenSize'

/** Whether a display counts as small, by its pixels. */
export function isSmallDisplay(os: string, ...sides: [number, number]) {
  const [short, long] = [Math.min(...sides), Math.max(...sides)]
  if (os === 'ios') return long <= 480 && short <= 320
  const isMedium = long >= 960 && short >= 720
  // Android's small range has a floor too: 480 by 800 is in it, 240 by 320 is not.
  return !isMedium && long >= 426 && short >= 320
}

export const isSmallDevice = () =>
  isSmallDisplay(osName, screenWidth() * pixelDensity(), screenHeight() * pixelDensity())
