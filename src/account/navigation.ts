import { createNavigation } from '../core/navigation'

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
