import { DeliveryTypeFilter } from '../../../src/grocery/markets/DeliveryTypeFilter'
import { MultiMarket } from '../../../src/grocery/markets/MultiMarket'
import { SingleMarket } from '../../../src/grocery/markets/SingleMarket'
import { appActions } from '../../../src/grocery/store/appSlice'
import { InGrocery } from '../InGrocery'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'delivery or pick-up': (
    <InGrocery>
      <DeliveryTypeFilter />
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
