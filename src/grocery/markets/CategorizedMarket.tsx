import { useGrocery } from '../store/GroceryState'
import type { Market } from './marketRecords'
import { isUsable, marketsOf } from './marketRules'
import { MarketTypeSection } from './MarketTypeSection'
import { useChooseMarket } from './useChooseMarket'
import { useCurrentType } from './useCurrentType'

/** The markets near the customer, by type. */
export function CategorizedMarket({ selectStoreKelm }: { selectStoreKelm: (market: Market) => void }) {
  const { list = [], types, currentDelivery } = useGrocery(({ store }) => store)
  const currentType = useCurrentType()
  const choose = useChooseMarket(selectStoreKelm)
  const usable = list.filter(isUsable)
  return types
    .filter(({ id }) => !currentType || id === currentType)
    .map((type) => (
      <MarketTypeSection
        key={type.id}
        type={type}
        markets={marketsOf(usable, type, currentDelivery)}
        isAlone={type.id === currentType}
        onPress={choose}
      />
    ))
}
