import { ScrollView, type ViewStyle } from 'react-native'
import { OrderActionButton } from './OrderActionButton'
import type { OrderAction, OrderCardRecord } from './OrderEntry'

/** The actions for a delivery, in a row. Payments are left to the order's own page. */
export function SecondaryActions(props: SecondaryActionsProps) {
  const { order, product, isOrderDetail, isRecovering, onPressWarningButton } = props
  const { secondaryActions = [], deliveryId } = order
  const orderId = secondaryActions[0]?.orderId || order.orderId
  const shown = secondaryActions.filter(({ id = '' }) => isOrderDetail || !payments.includes(id))
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
      {shown.map((action, place) => (
        <OrderActionButton
          key={place}
          action={action}
          product={product}
          orderId={orderId}
          deliveryId={deliveryId}
          isBusy={isRecovering && action.id === 'BARCODE_RECOVER'}
          onPressWarningButton={onPressWarningButton}
        />
      ))}
    </ScrollView>
  )
}
type SecondaryActionsProps = {
  order: OrderCardRecord
  /** The product's name, for screen readers. */
  product: string
  isOrderDetail: boolean
  /** The bank slip's code is being loaded. */
  isRecovering?: boolean
  onPressWarningButton: (action: OrderAction) => unknown
}

const payments = ['BANK_SLIP', 'BARCODE_RECOVER', 'DEBIT_ACCOUNT', 'SALE_RECOVERY']
const row: ViewStyle = { paddingHorizontal: 12, paddingVertical: 6, gap: 8 }
