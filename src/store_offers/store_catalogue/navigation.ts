import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { createNavigation, useIsInFront } from '../../core/navigation'
import { EventManager } from '../../core/shell'
import { osName } from '../../platform/os'
import type { DeepLink } from './entry/linkedStore'
import type { StoreCategory } from './state/records'

/** The catalogue's screens with their parameters. */
export type CatalogueRoutes = {
  HomeProxyScreen: { deepLink?: DeepLink }
  SelectAddressScreen: object
  SelectAddressManualScreen: object
  SelectStoreScreen: object
  SelectStoreByCategoryScreen: { category: StoreCategory }
  /** The catalogue of the state's `selectedStore`. */
  StoreCatalogScreen: object
  /** One shelf of it. */
  StoreTagOffersScreen: { tag?: string; link?: string; pageTitle?: string }
}

/** Navigates in one open copy of the catalogue, since another may lie over it. */
export const createCatalogueNavigation = () => createNavigation<keyof CatalogueRoutes>()

export const useCatalogueParams = <Name extends keyof CatalogueRoutes>() =>
  (useRoute().params ?? {}) as CatalogueRoutes[Name]

/** Writes a title into the shell's bar each time that the screen comes to the front. */
export function useShellTitle(title = 'pegue ou receba hoje') {
  const isInFront = useIsInFront()
  useEffect(() => {
    if (isInFront) EventManager.sendEvent('NavigationEvent', { title, rootVc: osName === 'android' })
  }, [isInFront, title])
}
