import type { ReactNode } from 'react'
import { textsOf, type BlockConfigs, type PublishedItem } from '../../content_engine'
import { useOpener } from '../../core/links'
import { CartCoupon } from './CartCoupon'
import type { CouponProps } from './CouponProps'
import { FirstLaunchCoupon } from './FirstLaunchCoupon'

/** A published coupon: one for the cart, or one whose code greets customers on the app's first launch. */
export function CrossCupomWrapper({ data, configs, style }: CrossCupomWrapperProps) {
  const open = useOpener(configs)
  const { coupon, isFirstLaunch = '', imageLink, infoLink } = textsOf(data)
  const Kind = kindOf(isFirstLaunch)
  if (!coupon || !Kind) return null
  return (
    <Kind
      {...textsOf(data, 'image', 'imageMobile', 'backgroundColor', 'infoText', 'infoTextColor')}
      coupon={coupon}
      style={style}
      onPressImage={imageLink ? () => open({ link: imageLink }) : undefined}
      onPressInfo={infoLink ? () => open({ link: infoLink }) : undefined}
    />
  )
}
type CrossCupomWrapperProps = Pick<CouponProps, 'style'> & { data?: PublishedItem; configs?: BlockConfigs }

/** What editors mean by their mark; a coupon with any other one doesn't show. */
function kindOf(isFirstLaunch: string): ((props: CouponProps) => ReactNode) | undefined {
  if (isFirstLaunch === 'sim') return FirstLaunchCoupon
  return isFirstLaunch === '' || isFirstLaunch === 'não' ? CartCoupon : undefined
}
