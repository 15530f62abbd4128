/*
 * Joins the coupon dialog to the home's store: the coupon and its visibility come from there, and
 * closing writes back to it.
 */
import { useStore } from 'zustand'
import { BrandManager } from '../../../core/brand'
import { logAnalyticsEventOnCloseFirstLaunchCouponModal } from '../../../core/tracking'
import type { HomeStore } from '../homeStore'
import { ModalFirstLaunchCoupon } from './ModalFirstLaunchCoupon'

/** Opens the dialog of the coupon that the home found. */
export function FirstLaunchDialog({ home }: { home: HomeStore }) {
  const coupon = useStore(home, ({ firstLaunchCoupon }) => firstLaunchCoupon)
  const visible = useStore(home, ({ showFirstLaunchCoupon }) => showFirstLaunchCoupon)
  if (!coupon) return null
  const code = coupon.coupon
  function close() {
    // Copying closes half a second later, so a customer may have closed by hand before; this
    // second call must not log another close.
    if (!home.getState().showFirstLaunchCoupon) return
    home.setState({ showFirstLaunchCoupon: false })
    logAnalyticsEventOnCloseFirstLaunchCouponModal(code, BrandManager.brand)
  }
  return <ModalFirstLaunchCoupon {...coupon} visible={visible} onRequestClose={close} />
}
