import { ScrollView, type ViewStyle } from 'react-native'
import { OrderCard } from '../order_card/OrderCard'
import { withKeys } from '../order_card/OrderEntry'
import { useCardStates } from '../order_card/useCardStates'
import { AccountMessageView } from '../views/AccountMessageView'
import { AccountSpinner } from '../views/AccountSpinner'
import { OrderSummary } from './OrderSummary'
import { useOrderDetail } from './useOrderDetail'

/** One order: what it cost, how it was paid, where it goes, and each of its deliveries. */
export function OrderDetailScreen() {
  const { orderDetail, isLoading, isLoadingFailed, load } = useOrderDetail()
  const cards = useCardStates()
  const [order] = orderDetail
  if (isLoadingFailed) return <AccountMessageView onPressButton={() => void load()} />
  if (isLoading || !order) return <AccountSpinner />
  return (
    <ScrollView style={page} contentContainerStyle={foot}>
      {!order.productSelected && !order.productSelectedLoading && <OrderSummary order={order} />}
      {withKeys(order.session?.items ?? []).map(({ entry, key }) => (
        <OrderCard
          key={key}
          order={entry}
          isOrderDetail
          state={cards.states.get(key)}
          onChange={(change) => cards.change(key, change)}
        />
      ))}
    </ScrollView>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: '#ededed' }
const foot: ViewStyle = { paddingBottom: 24 }
