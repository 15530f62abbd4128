import { useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { accountNavigation } from '../navigation'
import { routeOf, routeOfAction } from '../routeOf'
import { useAccount } from '../session/AccountContext'
import type { AccountState } from '../store/accountStore'
import { AccountButton } from '../views/AccountButton'
import type { OrderAction } from './OrderEntry'

/** Opens the account's screen that an action leads to, or passes the action to the card. */
export function OrderActionButton(props: OrderActionButtonProps) {
  const { action, product, orderId = 'null', deliveryId = 'null', isBusy, onPressWarningButton } = props
  const { testSession } = useAccount()
  const [width, setWidth] = useState<number>()
  const customerId = useSelector(customerOf) ?? 'null'
  const route = routeFor(action, { orderId, deliveryId, customerId })
  if (!route)
    return (
      // Keeps its width while it is busy, so that its neighbours don't move.
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={isBusy && { width }}>
        <AccountButton
          isOutlined
          label={action.name}
          about={product}
          isBusy={isBusy}
          onPress={() => onPressWarningButton(action)}
        />
      </View>
    )
  const { name, ...params } = route
  return (
    <AccountButton
      isOutlined
      label={action.name}
      about={product}
      onPress={() => accountNavigation.push(name, { ...params, ...testSession })}
    />
  )
}
type OrderActionButtonProps = {
  action: OrderAction
  product: string
  orderId?: string
  deliveryId?: string
  isBusy?: boolean
  onPressWarningButton: (action: OrderAction) => unknown
}

const customerOf = ({ configsReducer }: AccountState) => configsReducer.configs?.credentials.customerId

/**
 * Links to the site open no screen of the account. The tracking uses the card's own ids instead of the action's link.
 */
function routeFor({ id, resource }: OrderAction, queryParams: Record<string, string>) {
  if (resource?.type === 'URL') return undefined
  if (id !== 'DELIVERY_TRACKING') return routeOfAction(resource?.href)
  const isCarriers = resource?.href?.includes('carrier-tracking')
  const lastPathSegment = isCarriers ? 'carrier-tracking' : 'delivery-tracking'
  return routeOf({ lastPathSegment, pathSegments: [], queryParams })
}
