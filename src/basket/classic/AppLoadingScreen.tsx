import { useEffect } from 'react'
import { View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../design_kit'
import { navigateAndResetStack } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { BASKET_STATUS, getBasketStatus } from '../store/basketStatus'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'

/** Stands in for the classic basket until it is known what there is to show. */
export function AppLoadingScreen() {
  const isLoading = getBasketStatus(useBasketState()) === BASKET_STATUS.LOADING
  useEffect(() => {
    if (!isLoading) navigateAndResetStack(ROUTES.BASKET)
  }, [isLoading])
  return (
    <View style={area}>
      <BasketStatusBar />
      <ShimmerLine height={45} />
    </View>
  )
}

const area: ViewStyle = { flex: 1, backgroundColor: '#f1f1f1' }
