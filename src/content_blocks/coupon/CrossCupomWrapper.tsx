import { textsOf, type BlockConfigs, type PublishedItem } from '../../content_engine'
import { useOpener } from '../../core/links'
import { CartCoupon } from './CartCoupon'
import type { CouponProps } from './CouponProps'
import { FirstLaunchCoupon } from './FirstLaunchCoupon'

/** A published coupon: one for the cart, or one whose code greets customers on the app's first launch. */
export function CrossCupomWrapper({ data, configs, style }: CrossCupomWrapperProps) {
  const open = useOpener(configs)
  const { coupon, isFirstLaunch = '', imageLink, infoLink } = textsOf(data)
  if (!coupon) return null
  const shown: CouponProps = {
    ...textsOf(data, 'image', 'imageMobile', 'backgroundColor', 'infoText', 'infoTextColor'),
    coupon,
    style,
    onPressImage: imageLink ? () => open({ link: imageLink }) : undefined,
    onPressInfo: infoLink ? () => open({ link: infoLink }) : undefined,
  }
  if (isFirstLaunch === 'sim') return <FirstLaunchCoupon {...shown} />
  // Whatever else editors may write there, the coupon doesn't show.
  return isFirstLaunch === '' || isFirstLaunch === 'não' ? <CartCoupon {...shown} /> : null
}
type CrossCupomWrapperProps = Pick<CouponProps, 'style'> & { data?: PublishedItem; configs?: BlockConfigs }
