/*
 * Draws a section for each market group, or just the chosen type's, and sends the presses of all
 * sections through one useChooseMarket handler.
 */
import type { Market } from './marketRecords'
import { MarketTypeSection } from './MarketTypeSection'
import { useChooseMarket } from './useChooseMarket'
import { useMarketGroups } from './useMarketGroups'

/** The markets near the customer, by type. */
export function CategorizedMarket({ selectStoreKelm }: { selectStoreKelm: (market: Market) => void }) {
  const { groups, current } = useMarketGroups()
  const choose = useChooseMarket(selectStoreKelm)
  // Without a chosen type every group passes.
  return groups
    .filter(({ type }) => !current || type.id === current)
    .map(({ type, markets }) => (
      <MarketTypeSection
        key={type.id}
        type={type}
        markets={markets}
        isAlone={type.id === current}
        onPress={choose}
      />
    ))
}
