import { useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { ErrorRow } from '../delivery/ErrorRow'
import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { updateDelivery } from '../services/updateDelivery'
import { useBasketState } from '../store/useBasketState'
import { FreightHeader } from '../views/freight/FreightHeader'
import { BasketProductList } from '../views/lines/BasketProductList'
import { BasketSummary } from './BasketSummary'
import { deliveryProblem, freightPropsOf } from './freightProps'
import { productListPropsOf } from './productListProps'
import { shouldShowStoreConflictModal } from './storeConflict'
import { openStoreConflict } from './StoreConflictModal'
import { summaryPropsOf } from './summaryProps'

/** The classic basket with its delivery, its lines and what they cost. */
export function FullBasket() {
  const state = useBasketState()
  const { data: cart } = state.basketDomain.cart
  const problem = deliveryProblem(state)
  const isInConflict = shouldShowStoreConflictModal(state)
  useEffect(() => {
    if (cart && isInConflict) openStoreConflict()
  }, [cart, isInConflict])
  // No overscroll bounce near the top: on an iPhone it would pull the delivery header away from the screen's edge.
  const [bounces, setBounces] = useState(false)
  return (
    <View style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
      <ScrollView
        bounces={bounces}
        onScroll={({ nativeEvent }) => setBounces(nativeEvent.contentOffset.y >= 100)}
        scrollEventThrottle={16}
        style={{ flex: 1 }}
      >
        <FreightHeader {...freightPropsOf(state)} onNavigate={() => navigateTo(ROUTES.FREIGHT)}>
          {problem && (
            <View style={{ marginBottom: 10 }}>
              <ErrorRow
                message={problem.message}
                onRetry={problem.isKnown ? undefined : () => void updateDelivery()}
              />
            </View>
          )}
        </FreightHeader>
        <View style={{ paddingHorizontal: 10 }}>
          <BasketProductList {...productListPropsOf(state)} />
        </View>
      </ScrollView>
      <BasketSummary summary={summaryPropsOf(state)} />
    </View>
  )
}
