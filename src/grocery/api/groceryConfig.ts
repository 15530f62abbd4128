import { useConfig, type EndpointConfig } from '../../core/config'
import built from './buildSettings.json'

const path = 'fennuMarket'

/** Where the partner's back ends are, and what they ask for. The remote configuration wins over the build's settings. */
export const groceryConfig = () => read(globalThis.configManager.getConfigByPath(path))

/** The same for components. */
export const useGroceryConfig = () => read(useConfig(path))

function read({ sharedFeatures }: EndpointConfig) {
  const { fennuSiteApiClient, fennuGatewayApiClient, cepLookupApiClient, mapsApiClient } =
    sharedFeatures as Record<string, Partial<EndpointConfig> | undefined>
  return {
    /** The partner's site for this brand; it may lie below a path. */
    BASE_URL: fennuSiteApiClient?.endpoint ?? built.BASE_URL,
    BASE_URL_BFF: fennuGatewayApiClient?.endpoint ?? built.BASE_URL_BFF,
    /** The market list of the brand's own grocery site, for which the app has a screen. */
    ownMarkets: built.ownMarkets,
    /** What the partner takes until a customer has a token. */
    apiToken: built.apiToken,
    postalCodes: cepLookupApiClient?.endpoint ?? built.postalCodes,
    maps: mapsApiClient?.endpoint ?? built.maps,
    mapsKey: built.mapsKey,
    contact: built.contact,
  }
}
