import { useEffect } from 'react'
import { View, type ViewStyle } from 'react-native'
import { navigateAndResetStack } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { BASKET_STATUS, getBasketStatus } from '../store/basketStatus'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { FreightBand } from '../views/freight/FreightBand'
import { FreightBoxPlaceholder } from '../views/freight/FreightBoxPlaceholder'
import { FreightCard } from '../views/freight/FreightCard'
import { ProductLinePlaceholder } from '../views/lines/ProductLinePlaceholder'
import { SummaryPlaceholder } from '../views/summary/SummaryPlaceholder'

/** Placeholder for the classic basket while the cart loads. */
export function AppLoadingScreen() {
  const isLoading = getBasketStatus(useBasketState()) === BASKET_STATUS.LOADING
  useEffect(() => {
    if (!isLoading) navigateAndResetStack(ROUTES.BASKET)
  }, [isLoading])
  return (
    <View style={area}>
      <BasketStatusBar />
      <FreightBand>
        <FreightCard>
          <FreightBoxPlaceholder />
        </FreightCard>
      </FreightBand>
      <View style={lines}>
        <ProductLinePlaceholder />
      </View>
      <SummaryPlaceholder />
    </View>
  )
}

const area: ViewStyle = { flex: 1, backgroundColor: '#f1f1f1' }
const lines: ViewStyle = { flex: 1, paddingHorizontal: 10 }
