import { hostOf } from '../../core/brand'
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
    BASE_URL: fennuSiteApiClient?.endpoint ?? hostOf('grocerySite'),
    BASE_URL_BFF: fennuGatewayApiClient?.endpoint ?? hostOf('groceryGateway'),
    /** The market list of the brand's own grocery site, for which the app has a screen. */
    ownMarkets: `${hostOf('ownMarkets')}/mercados`,
    /** The token for requests before the customer has one. */
    apiToken: built.apiToken,
    postalCodes: cepLookupApiClient?.endpoint ?? hostOf('groceryPostalCodes'),
    maps: mapsApiClient?.endpoint ?? hostOf('groceryMaps'),
    mapsKey: built.mapsKey,
    contact: built.contact,
  }
}
