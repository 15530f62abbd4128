import { Dimensions } from 'react-native'
import { osName } from '../../platform/os'
import { currentPosition } from '../../platform/position'
import { isTablet } from '../../platform/tablet'

export const getUserLocation = () => currentPosition()
export const isPad = () => isTablet

const hasSide = (length: number) => {
  const { width, height } = Dimensions.get('window')
  return width === length || height === length
}
export const isIPhoneXSize = () => hasSide(812)
export const isIPhoneXrSize = () => hasSide(896)
/** Whether the screen has a notch, which content must keep clear of. */
export const isIphoneX = () => osName === 'ios' && (isIPhoneXSize() || isIPhoneXrSize())
