/*
 * Connects the order card to the signed-in customer. The outer component decides whether there is
 * a customer to show an order for; the inner one gets the order from the cache and then the back
 * end, asks again on an interval and on login, cart and order events, and draws nothing until an
 * order is there.
 */
import { BFFService } from '../../../core/api'
import { appEvents } from '../../../core/events'
import { currentCustomer, useLogin } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { refreshInterval, useKeptAnswer } from '../kept/useKeptAnswer'
import { lastOrderCopy } from '../kept/widgetCopies'
import type { WidgetProps } from '../kept/WidgetProps'
import { OrderCard } from './OrderCard'

/** Tells customers how far their last order is. */
export function LastOrder(props: WidgetProps) {
  const { logged, customerId = '' } = useLogin((login) => login)
  // The key remounts the widget when the customer changes, so that one customer's order and cache
  // key never carry over to the next.
  return logged ? <OrderOf key={customerId} {...props} customerId={customerId} /> : null
}

function OrderOf({ customerId, copies, ...card }: WidgetProps & { customerId: string }) {
  const order = useKeptAnswer({
    copy: lastOrderCopy(customerId),
    copies,
    async ask() {
      // After a login another customer may be current, who gets a widget of their own in the next moment.
      const now = await currentCustomer()
      // Undefined leaves the shown and the cached order untouched.
      if (now.customerId !== customerId) return undefined
      return new BFFService('home').fetchLastOrder(customerId, now.token)
    },
    interval: refreshInterval(card.configs?.last_order_refresh_interval_in_ms),
    follow: ({ load }) => [
      EventManager.addUserLoginListener(load),
      EventManager.addListener('cartDidUpdate', load),
      appEvents.addListener('ordersChanged', load),
    ],
  })
  return order ? <OrderCard {...card} order={order} /> : null
}
