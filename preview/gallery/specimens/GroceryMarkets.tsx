/*
 * Shows the ways a customer gets to a market: by kind of delivery, through the first market, and
 * from the markets nearby. Each example has its own InGrocery, so an address or filter set in one
 * isn't meant to reach the next.
 */
import { View } from 'react-native'
import { CategorizedMarket } from '../../../src/grocery/markets/CategorizedMarket'
import { DeliveryTypeFilter } from '../../../src/grocery/markets/DeliveryTypeFilter'
import { MultiMarket } from '../../../src/grocery/markets/MultiMarket'
import { SingleMarket } from '../../../src/grocery/markets/SingleMarket'
import { useMarketRefresh } from '../../../src/grocery/markets/useMarketRefresh'
import { appActions } from '../../../src/grocery/store/appSlice'
import { InGrocery } from '../InGrocery'
import type { Specimens } from '../specimen'

/** The markets that offer the chosen kind of delivery. */
function MarketsByDelivery() {
  // Called here, beneath InGrocery, so that it shares the store with the filter and the list
  // below.
  useMarketRefresh()
  return (
    <>
      <DeliveryTypeFilter />
      <View style={{ paddingHorizontal: 10 }}>
        <CategorizedMarket selectStoreKelm={() => undefined} />
      </View>
    </>
  )
}

/**
 * The last example sets another postal code through begin, so the same component shows its state
 * without markets.
 */
export const specimens: Specimens = {
  'delivery or pick-up': (
    <InGrocery>
      <MarketsByDelivery />
    </InGrocery>
  ),
  'the way to the first market': (
    <InGrocery>
      <SingleMarket />
    </InGrocery>
  ),
  'the markets near the customer': (
    <InGrocery>
      <MultiMarket />
    </InGrocery>
  ),
  'where no market delivers': (
    <InGrocery begin={(dispatch) => dispatch(appActions.setAddress({ id: 1, postal_code: '69005-140' }))}>
      <MultiMarket />
    </InGrocery>
  ),
}
