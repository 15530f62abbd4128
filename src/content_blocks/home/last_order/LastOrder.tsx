import { BFFService } from '../../../core/api'
import { appEvents } from '../../../core/events'
import { useLogin } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { refreshInterval, useKeptAnswer } from '../kept/useKeptAnswer'
import { lastOrderCopy } from '../kept/widgetCopies'
import type { WidgetProps } from '../kept/WidgetProps'
import { OrderCard } from './OrderCard'

/** Tells customers how far their last order is. */
export function LastOrder(props: WidgetProps) {
  const { logged, customerId = '', token = '' } = useLogin((login) => login)
  return logged ? <OrderOf key={customerId} {...props} customerId={customerId} token={token} /> : null
}

function OrderOf({ customerId, token, copies, ...card }: WidgetProps & Session) {
  const order = useKeptAnswer({
    copy: lastOrderCopy(customerId),
    copies,
    ask: () => new BFFService('home').fetchLastOrder(customerId, token),
    interval: refreshInterval(card.configs?.last_order_refresh_interval_in_ms),
    follow: ({ load }) => [
      EventManager.addUserLoginListener(load),
      EventManager.addListener('cartDidUpdate', load),
      appEvents.addListener('ordersChanged', load),
    ],
  })
  return order ? <OrderCard {...card} order={order} /> : null
}
type Session = { customerId: string; token: string }
