import { SectionHeader } from '../parts/SectionHeader'
import { StoreCardCarousel } from '../parts/StoreCardCarousel'
import { useCatalogue, useKelmStore, type CatalogueState } from '../state/KelmStore'
import type { NearbyStore } from '../state/records'
import { chooseStore } from './chooseStore'

/** The stores that the customer viewed last; nothing for a visitor. */
export function LastViewedStores({ found }: LastViewedStoresProps) {
  const store = useKelmStore()
  const { lastViewedStores, selectedStore } = useCatalogue(viewed)
  if (!lastViewedStores) return null
  return (
    <>
      <SectionHeader title="últimas lojas que você viu" />
      <StoreCardCarousel
        stores={lastViewedStores}
        selectedStoreUI={selectedStore}
        onSelectStore={(chosen) =>
          chooseStore(
            store,
            chosen,
            found.some(({ id }) => id === chosen.id),
          )
        }
      />
    </>
  )
}
type LastViewedStoresProps = {
  /** Those that offer the chosen way of delivery; a store viewed last may not. */
  found: readonly NearbyStore[]
}

const viewed = ({ lastViewedStores, selectedStore }: CatalogueState) => ({ lastViewedStores, selectedStore })
