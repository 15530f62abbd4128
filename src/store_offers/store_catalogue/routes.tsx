import type { ComponentType } from 'react'
import type { StackRoute } from '../../core/navigation'
import { HomeProxyScreen } from './entry/HomeProxyScreen'
import type { DeepLink } from './entry/linkedStore'
import type { CatalogueRoutes } from './navigation'
import { OfStore } from './OfStore'
import { SelectAddressManualScreen } from './place/SelectAddressManualScreen'
import { SelectAddressScreen } from './place/SelectAddressScreen'
import { StoreCatalogScreen } from './shelves/StoreCatalogScreen'
import { StoreTagOffersScreen } from './shelves/StoreTagOffersScreen'
import { SelectStoreByCategoryScreen } from './stores/SelectStoreByCategoryScreen'
import { SelectStoreScreen } from './stores/SelectStoreScreen'

/** The catalogue's screens; `deepLink` is what it was opened with. */
export const routes = (deepLink?: DeepLink): Record<keyof CatalogueRoutes, StackRoute> => ({
  HomeProxyScreen: { screen: HomeProxyScreen, params: { deepLink } },
  SelectAddressScreen: { screen: SelectAddressScreen },
  SelectAddressManualScreen: { screen: SelectAddressManualScreen },
  SelectStoreScreen: { screen: SelectStoreScreen },
  SelectStoreByCategoryScreen: { screen: SelectStoreByCategoryScreen },
  StoreCatalogScreen: { screen: ofStore(StoreCatalogScreen) },
  StoreTagOffersScreen: { screen: ofStore(StoreTagOffersScreen) },
})

const ofStore = (Screen: ComponentType) => () => (
  <OfStore>
    <Screen />
  </OfStore>
)
