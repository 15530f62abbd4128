import type { StyleProp, ViewStyle } from 'react-native'
import type { BlockConfigs } from '../../../content_engine'
import { BFFService } from '../../../core/api'
import { useLogin } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { refreshInterval, useKeptAnswer } from '../kept/useKeptAnswer'
import { lastOrderCopy, type WidgetCopies } from '../kept/widgetCopies'
import { OrderCard } from './OrderCard'

/** Tells customers how far their last order is. */
export function LastOrder(props: LastOrderProps) {
  const { logged, customerId = '', token = '' } = useLogin((login) => login)
  return logged ? <OrderOf key={customerId} {...props} customerId={customerId} token={token} /> : null
}
type LastOrderProps = {
  configs?: BlockConfigs
  style?: StyleProp<ViewStyle>
  delay?: number
  copies?: WidgetCopies
}

function OrderOf({ customerId, token, copies, ...card }: LastOrderProps & Session) {
  const order = useKeptAnswer({
    copy: lastOrderCopy(customerId),
    copies,
    ask: () => new BFFService('home').fetchLastOrder(customerId, token),
    interval: refreshInterval(card.configs?.last_order_refresh_interval_in_ms),
    follow: ({ load }) => [
      EventManager.addUserLoginListener(load),
      EventManager.addListener('cartDidUpdate', load),
    ],
  })
  return order ? <OrderCard {...card} order={order} /> : null
}
type Session = { customerId: string; token: string }
