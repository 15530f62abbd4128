import { SectionHeader } from '../parts/SectionHeader'
import { StoreCardCarousel } from '../parts/StoreCardCarousel'
import { useCatalogue, useKelmStore, type CatalogueState } from '../state/KelmStore'
import { chooseStore } from './chooseStore'

/** The stores that the customer looked at; nothing for a visitor. */
export function LastViewedStores() {
  const store = useKelmStore()
  const { lastViewedStores, selectedStore } = useCatalogue(viewed)
  if (!lastViewedStores) return null
  return (
    <>
      <SectionHeader title="últimas lojas que você viu" />
      <StoreCardCarousel
        stores={lastViewedStores}
        selectedStoreUI={selectedStore}
        // They are all there, however they hand over.
        onSelectStore={(chosen) => chooseStore(store, chosen, false)}
      />
    </>
  )
}

const viewed = ({ lastViewedStores, selectedStore }: CatalogueState) => ({ lastViewedStores, selectedStore })
