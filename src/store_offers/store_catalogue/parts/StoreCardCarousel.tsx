/*
 * Puts each store on a slide of the carousel as a `StoreCard` and passes presses on. It keeps no
 * selection itself: the frame moves when the caller hands in another `selectedStoreUI`.
 */
import { PreviewCarousel } from '../../../content_engine'
import type { NearbyStore } from '../../../core/api'
import { StoreCard } from './StoreCard'

/** Stores side by side. */
export function StoreCardCarousel({ stores, selectedStoreUI, onSelectStore }: StoreCardCarouselProps) {
  return (
    <PreviewCarousel
      items={stores}
      slideWidth={85}
      activeSlideAlignment="start"
      showPagination={false}
      renderItem={(store) => (
        <StoreCard store={store} selected={store.id === selectedStoreUI?.id} onPress={onSelectStore} />
      )}
    />
  )
}
type StoreCardCarouselProps = {
  stores?: NearbyStore[]
  /**
   * Compared by id, so another object for the same store still counts as selected.
   */
  selectedStoreUI?: NearbyStore
  onSelectStore: (store: NearbyStore) => void
}
