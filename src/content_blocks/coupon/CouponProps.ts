import type { StyleProp, ViewStyle } from 'react-native'

/** What editors say of a coupon, and where presses lead. */
export type CouponProps = {
  /** The code as it was published. */
  coupon: string
  image?: string
  imageMobile?: string
  backgroundColor?: string
  infoText?: string
  infoTextColor?: string
  onPressImage?: () => void
  onPressInfo?: () => void
  style?: StyleProp<ViewStyle>
}
