import type { OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { FreightEntry, FreightQuote, ProductFreightOption } from '../store/entities/freightRecord'
import { isDeliveredInThreeHours } from './deliveryOptions'
import { mountFreightId, productsFromOffer } from './freightLines'

/** The option for delivery from a nearby store. Subscribers may have one of their own. */
export function getSfsFreightOption(
  options: readonly ProductFreightOption[] | undefined,
  configuration: ProductConfiguration | undefined,
  isPrime?: boolean,
) {
  if (!options || !configuration) return undefined
  const { sfsFreightName, sfsFreightPrimeName } = configuration.feature
  const named = (name: unknown) => options.find(({ id }) => id && id === name)
  return (isPrime && named(sfsFreightPrimeName)) || named(sfsFreightName) || {}
}

export const isShipFromStore = (
  quote: FreightQuote,
  isPrime: boolean | undefined,
  configuration: ProductConfiguration,
) => isDeliveredInThreeHours(getSfsFreightOption(quote.options, configuration, isPrime))

/** The option for delivery from a store in an offer's quote, if it arrives within hours. */
export function getShipFromStoreFreight(
  entries: Readonly<Partial<Record<string, FreightEntry>>>,
  offer: Partial<OfferRecord>,
  isPrime: boolean | undefined,
  configuration: ProductConfiguration,
) {
  const quote = entries[mountFreightId(productsFromOffer(offer))]?.options
  return quote?.SFS ? getSfsFreightOption(quote.options, configuration, isPrime) : {}
}
