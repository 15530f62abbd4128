import { BrandManager } from '../../core/brand'
import { brandPrefix, logAnalyticsActionEvent, trackAdbState, tracked } from '../../core/tracking'
import type { NearbyStore, SourceLocation } from './state/records'

type Data = Record<string, unknown>

/** The catalogue's analytics. Failures are logged and never thrown. */
export const TrackingService = {
  logKelmStoreSelectAddressScreenView: page('logKelmStoreSelectAddressScreenView', () => ({})),
  logKelmStoreSelectStoreScreenView: page('logKelmStoreSelectStoreScreenView', found),
  logKelmStoreSelectStoreByCategoryScreenView: page(
    'logKelmStoreSelectStoreByCategoryScreenView',
    (stores: NearbyStore[], location: SourceLocation, category?: string) => ({
      ...found(stores, location),
      category,
    }),
  ),
  logKelmStoreCatalogScreenView: page('logKelmStoreCatalogScreenView', shownStore),
  logKelmStoreTagOffersScreenView: page('logKelmStoreTagOffersScreenView', shownStore),
  logKelmStoreProductInfoScreen: page('logKelmStoreProductInfoScreen', (product?: { id?: string }) => ({
    productId: product?.id ?? 'UNKNOWN',
  })),
  logKelmStoreAction: (action: CatalogueAction, data?: Data) =>
    logAnalyticsActionEvent(BrandManager.brand, 'KelmStore', action, data),
}

type CatalogueAction =
  | 'AddAddressPress'
  | 'CepSearch'
  | 'ChangeAddressPress'
  | 'RulesButtonPress'
  | 'CategoryPress'
  | 'ChangeStorePress'
  | 'ProductQuantityChange'
  | 'ProductSearch'
  | 'ProductQuantityChangeError'
  | 'ProductAddToCartConflict'
  | 'ProductInfoImagePress'

/** Makes an operation that reports a page view. The page's name is part of the operation's. */
function page<Given extends unknown[]>(operation: string, describe: (...given: Given) => Data) {
  return tracked(`TrackingService.${operation} error`, (...given: Given) => {
    const { brand } = BrandManager
    const pageName = operation.replace(/^log|View$/g, '')
    trackAdbState(brandPrefix(brand) + pageName, {
      ...describe(...given),
      v35: 'KelmStore',
      Channel: 'KelmStore',
      pageName: brandPrefix(brand, 'OVRA') + pageName,
    })
  })
}

function found(stores: NearbyStore[], location: SourceLocation): Data {
  return { numberOfStores: stores.length, cep: location.cep ?? 'UNKNOWN' }
}

function shownStore(sellerStoreId: string, storeName?: string): Data {
  return { sellerStoreId, storeName }
}
