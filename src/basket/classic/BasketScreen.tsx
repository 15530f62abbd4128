import { View } from 'react-native'
import { Placeholder } from '../../brand_views'
import { openHomePage } from '../navigation/openers'
import { loadAppDomain } from '../services/loadAppDomain'
import { BASKET_STATUS, getBasketStatus } from '../store/basketStatus'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { EmptyBasket } from '../views/EmptyBasket'
import { FullBasket } from './FullBasket'

/** The classic basket: full, empty or out of reach. */
export function BasketScreen() {
  return (
    <View style={{ flex: 1 }}>
      <BasketStatusBar />
      <BasketContent />
    </View>
  )
}

function BasketContent() {
  const state = useBasketState()
  const { brand = '' } = state.config
  const status = getBasketStatus(state)
  if (status === BASKET_STATUS.NOT_CONNECTED)
    return (
      <Placeholder
        onRetry={() => void loadAppDomain()}
        other={{ text: 'página inicial', onPress: () => openHomePage(brand) }}
      />
    )
  return status === BASKET_STATUS.EMPTY ? <EmptyBasket /> : <FullBasket />
}
