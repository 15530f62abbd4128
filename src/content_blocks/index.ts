export { CopyCouponButton, type CopyCouponButtonProps } from './coupon/CopyCouponButton'
