import { createNavigation } from '../core/navigation'
import { NativeBridge } from '../core/shell'

export type AccountScreen =
  | 'Order'
  | 'Voucher'
  | 'OrderDetail'
  | 'OrderTracking'
  | 'ChatOff'
  | 'ChatOffPhotoView'
  | 'Homolog'
  | 'OrderCanceled'
  | 'OrderExchange'
  | 'ExchangeNotification'

/** The moves between the account's screens. */
export const accountNavigation = createNavigation<AccountScreen>()

/** Goes back to the screen below, or out of the account where there is none. */
export function leaveScreen() {
  if (!accountNavigation.back()) NativeBridge.Navigation.closeShellContainer()
}
