import type { ComponentType } from 'react'
import { BrandManager } from '../core/brand'
import type { StackRoute } from '../core/navigation'
import { AccountFrame } from './AccountFrame'
import { ExchangeNotificationScreen } from './after_sales/screens/ExchangeNotificationScreen'
import { OrderCanceledScreen } from './after_sales/screens/OrderCanceledScreen'
import { OrderExchangeScreen } from './after_sales/screens/OrderExchangeScreen'
import { ChatScreen } from './chat/ChatScreen'
import { PhotoScreen } from './chat/PhotoScreen'
import type { AccountScreen } from './navigation'
import { OrderDetailScreen } from './order/OrderDetailScreen'
import { OrdersScreen } from './orders/OrdersScreen'
import { HomologScreen } from './test_mode/HomologScreen'
import { TrackingScreen } from './tracking/TrackingScreen'
import { VouchersScreen } from './vouchers/VouchersScreen'
import { barOf } from './barOf'

/** The account's screens. */
export const routes = () =>
  Object.fromEntries(
    Object.entries(screens()).map(([name, Screen]): [string, StackRoute] => {
      const Framed = () => (
        <AccountFrame name={name}>
          <Screen />
        </AccountFrame>
      )
      const edges = { top: BrandManager.colors.primary_dark }
      return [name, { screen: Framed, options: barOf(name as AccountScreen), edges }]
    }),
  )

const screens = (): Record<AccountScreen, ComponentType> => ({
  Order: OrdersScreen,
  Voucher: VouchersScreen,
  OrderDetail: OrderDetailScreen,
  OrderTracking: TrackingScreen,
  ChatOff: ChatScreen,
  ChatOffPhotoView: PhotoScreen,
  Homolog: HomologScreen,
  OrderCanceled: OrderCanceledScreen,
  OrderExchange: OrderExchangeScreen,
  ExchangeNotification: ExchangeNotificationScreen,
})
