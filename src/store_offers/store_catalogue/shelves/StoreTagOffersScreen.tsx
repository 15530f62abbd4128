import { useEffect } from 'react'
import { useCatalogueParams } from '../navigation'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { addStoreToHistory } from '../state/stores'
import { TrackingService } from '../tracking'
import { GoodsList } from './GoodsList'

/** The products of one shelf. */
export function StoreTagOffersScreen() {
  const { tag, pageTitle } = useCatalogueParams<'StoreTagOffersScreen'>()
  const store = useKelmStore()
  const shown = useCatalogue(({ selectedStore }) => selectedStore)
  useEffect(() => {
    if (!shown) return
    void addStoreToHistory(store)
    TrackingService.logKelmStoreTagOffersScreenView(shown.id, shown.name)
  }, [store, shown])
  return (
    <GoodsList
      key={shown?.id}
      shelf={{ isShelf: true, tag }}
      title={pageTitle || undefined}
      otherStoreText="trocar loja"
    />
  )
}
