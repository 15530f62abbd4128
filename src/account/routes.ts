import type { StackRoute } from '../core/navigation'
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

/** The account's screens. */
export const routes = (): Record<AccountScreen, StackRoute> => ({
  Order: { screen: OrdersScreen },
  Voucher: { screen: VouchersScreen },
  OrderDetail: { screen: OrderDetailScreen },
  OrderTracking: { screen: TrackingScreen },
  ChatOff: { screen: ChatScreen },
  ChatOffPhotoView: { screen: PhotoScreen },
  Homolog: { screen: HomologScreen },
  OrderCanceled: { screen: OrderCanceledScreen },
  OrderExchange: { screen: OrderExchangeScreen },
  ExchangeNotification: { screen: ExchangeNotificationScreen },
})
