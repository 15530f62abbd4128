import { useImperativeHandle, type Ref } from 'react'
import { CouponCard, type CouponCardProps } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { currentCustomer, logIn, userIsLogged } from '../../core/session'
import { isSameCoupon, useCoupon } from '../../offers'
import { applyCoupon } from './applyCoupon'

/** A coupon that a press puts into the customer's cart; its host knows the cart, and which coupon went there last. */
export function CrossCupom({ ref, data, brand = BrandManager.brand, ...host }: CrossCupomProps) {
  const { coupon, imageLink, ...look } = data
  const { isLogged = userIsLogged, onPressImage } = host
  const { press, refresh, ...state } = useCoupon(coupon, brand, {
    isLogged,
    async logIn() {
      const isDone = await logIn('PRODUCT_PAGE')
      const { customerId, token } = await currentCustomer()
      if (isDone) await host.resolveLogin?.(customerId, token)
      return isDone
    },
    getLastCoupon: host.getLastCoupon,
    applyCoupon: async () => applyCoupon(host.cartEndpoint, await host.getCartId(), coupon),
    onApplied(applied) {
      host.setLastCoupon(applied)
      host.logCouponActivated(applied)
    },
  })
  useImperativeHandle(ref, () => ({
    couponChanged: (other) => !isSameCoupon(other, coupon) && refresh(),
  }))
  return (
    <CouponCard
      {...look}
      {...state}
      coupon={coupon}
      onPress={press}
      onPressImage={imageLink && onPressImage ? () => onPressImage(imageLink) : undefined}
      style={{ marginBottom: 16 }}
    />
  )
}
type CouponLook = Pick<
  CouponCardProps,
  'coupon' | 'image' | 'imageMobile' | 'backgroundColor' | 'infoText' | 'infoTextColor'
>
type CrossCupomProps = {
  /** The coupon as it was published. */
  data: CouponLook & { imageLink?: string }
  brand?: BrandKey
  /** Where the carts are, and which one is the customer's. */
  cartEndpoint: string
  getCartId: () => Promise<string | null>
  getLastCoupon: () => Promise<string | null | undefined>
  setLastCoupon: (coupon: string) => void
  logCouponActivated: (coupon: string) => void
  isLogged?: () => Promise<boolean>
  /** Awaited after a login on the card, before the coupon is applied. */
  resolveLogin?: (id: string, token: string) => Promise<void> | void
  onPressImage?: (link: string) => void
  ref?: Ref<CouponHandle>
}
export type CouponHandle = {
  /** To be called with each coupon that is applied elsewhere. */
  couponChanged: (coupon: string) => void
}
