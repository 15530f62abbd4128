import { createContext, use } from 'react'
import { useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import { createStore, type StoreApi } from 'zustand/vanilla'
import { createRunner, type Runner } from '../../../core/loading'
import { createCatalogueNavigation } from '../navigation'
import { catalogueSettings } from '../settings'
import type { Cart, NearbyStore, SourceLocation, StoreType } from './records'
import { storeTypes } from './storeTypes'

export type CatalogueState = {
  /** None for a visitor. */
  customerId?: string
  selectedSourceLocation?: SourceLocation
  selectedStore?: NearbyStore
  selectedStoreType: StoreType
  /** Whether the chosen store is known to offer `selectedStoreType`. */
  isStoreOfType?: boolean
  lastViewedStores?: NearbyStore[]
  /** The shell's cart, as it was last read. */
  cart?: Cart
  /** Products whose quantity is being changed. The list recycles its cells, so they can't keep this themselves. */
  busySkus: string[]
  /** The customer wants to see the basket, which waits for what is still being put into it. */
  isBasketOpening?: boolean
  operationTimeWarningVisibility?: boolean
}
/** The state of one open copy of the catalogue, with its navigation. Only the modules beside this one change it. */
export type KelmStore = StoreApi<CatalogueState> & {
  readonly navigation: ReturnType<typeof createCatalogueNavigation>
  /** The searches for places that were chosen on other screens: the latest one wins. */
  readonly places: Runner<never>
}

export const createKelmStore = (): KelmStore => ({
  ...createStore<CatalogueState>(() => ({ selectedStoreType: storeTypes[0], busySkus: [] })),
  navigation: createCatalogueNavigation(),
  places: createRunner(() => undefined),
})

/** Whether the chosen store is the chain's own. */
export const isKelmStore = ({ selectedStore }: Pick<CatalogueState, 'selectedStore'>) =>
  Boolean(selectedStore) && selectedStore?.sellerId === (catalogueSettings().kelmStoreId ?? '52931048000173')

export const CatalogueContext = createContext<KelmStore | null>(null)

/** The catalogue that a component belongs to, to change something in it. */
export function useKelmStore() {
  const store = use(CatalogueContext)
  if (!store) throw new Error('Componente fora do catálogo de lojas')
  return store
}

/** What a component reads of its catalogue; it is drawn again only when that changes. */
export const useCatalogue = <Value>(select: (state: CatalogueState) => Value) =>
  useStore(useKelmStore(), useShallow(select))
