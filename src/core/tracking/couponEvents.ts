/*
 * Reports what customers do with coupons. Three events share one builder and go out as actions
 * with a brand prefix; the view of the first-launch modal goes through `logEvent` instead.
 */
import { NativeBridge } from '../shell'
import { logEvent } from './analyticsBridge'
import { brandPrefix } from './pageNames'
import { tracked } from './tracked'

/**
 * The action serves both as the label for `tracked` and as the end of the event's name, so
 * changing it changes what is reported.
 */
const couponAction = (action: string) =>
  tracked(action, (coupon: string, brand?: string | null) => {
    NativeBridge.Analytics.trackADBAction(brandPrefix(brand) + action, { cupom: { coupon } })
  })

export const logAnalyticsEventOnActivateCoupon = couponAction('ComponenteAtivacaoCupom')
export const logAnalyticsEventOnCopyFirstLaunchCoupon = couponAction('ComponenteCopiaCupomPrimeiroAcesso')
export const logAnalyticsEventOnCloseFirstLaunchCouponModal = couponAction('FecharModalCupomPrimeiroAcesso')

export const logModalFirstLaunchCouponView = (coupon: string) =>
  logEvent('HOME_FIRST_LAUNCH_COUPON_MODAL_VIEW', { coupon })
