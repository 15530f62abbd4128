import { View } from 'react-native'
import { loadAppDomain } from '../services/loadAppDomain'
import { ConnectionFailurePage } from '../views/ConnectionFailurePage'
import { BASKET_STATUS, getBasketStatus } from '../store/basketStatus'
import { useBasketState } from '../store/useBasketState'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { EmptyBasket } from '../views/EmptyBasket'
import { FullBasket } from './FullBasket'

/** The classic basket: its products, the page of an empty basket, or a connection failure with a retry. */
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
  const status = getBasketStatus(state)
  if (status === BASKET_STATUS.NOT_CONNECTED)
    return <ConnectionFailurePage tryAgain={() => void loadAppDomain()} />
  return status === BASKET_STATUS.EMPTY ? <EmptyBasket /> : <FullBasket />
}
