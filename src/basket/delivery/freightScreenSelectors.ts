import { isBffEnable, isOvraPrimeModalEnabled } from '../config/flags'
import { createFreightTimeMessage } from '../delivery_time/classicMessages'
import { createFreightMenuTimeMessage } from '../delivery_time/menuMessages'
import { getPrimeType, PRIME_TYPES } from '../services/subscription'
import { getIntegrationManager } from '../shell/integrationManager'
import type { BasketState } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { FREIGHT_SELECTION_MODE } from '../store/freight'
import type { FreightOption, FreightResult } from '../store/records'
import { isShipFromStoreContext } from '../store/shipFromStore'
import { getLocale } from '../texts/getLocale'
import { getSelectedAddressIndex } from './carouselAddresses'

const isForSubscribers = ({ id }: FreightOption) => id.includes('PRIME')

/** A quote's options with their delivery times. Customers with restrictions don't see those for subscribers. */
function optionsOf(state: BasketState, quote: FreightResult | null) {
  const tell = isBffEnable(state) ? createFreightMenuTimeMessage : createFreightTimeMessage
  const isRestricted = state.customer.constraints.length > 0
  return (quote?.options ?? [])
    .filter((option) => !(isRestricted && isForSubscribers(option)))
    .map((option) => ({
      ...option,
      deliveryTimeMessage: tell(state, {
        component: 'FREIGHT_MENU',
        payload: { ...option, freightOptionId: option.id },
      }),
    }))
}
export type MenuOption = ReturnType<typeof optionsOf>[number]

/** The delivery options for the basket's place. */
export const getFreightOptions = (state: BasketState) =>
  optionsOf(state, state.freightDomain.selectedFreight.data)
/** The delivery options for the postal code that was typed last. */
export const getCepInputFreightOptions = (state: BasketState) =>
  optionsOf(state, state.freightDomain.cepInputFreightOptions.data)

const isByAddress = ({ freight }: BasketState) =>
  freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST

export const isFetching = ({ freightDomain }: BasketState) =>
  [freightDomain.selectedFreight, freightDomain.cepInputFreightOptions].some(
    ({ status }) => status === 'REQUESTED',
  )
/** There is no delivery to the postal code that was typed last, or its request failed. */
export const hasFreightError = ({ freightDomain }: BasketState) =>
  freightDomain.cepInputFreightOptions.status === 'FAILED'

/** A refusal has an error code. Without one the request failed, and a retry may help. */
const isRefusal = ({ errorCode }: FreightResult) => Boolean(errorCode) && errorCode !== 'UNKNOWN'

/** Why there is no delivery to the typed postal code, with `cepToRetry` where a retry may help. */
export function typedCepProblem({ freightDomain }: BasketState) {
  const { status, error } = freightDomain.cepInputFreightOptions
  if (status !== 'FAILED') return undefined
  const refusal = (error ?? {}) as FreightResult
  const texts = getLocale().freightErrorMessage
  const message = new Map(Object.entries(texts)).get(refusal.errorCode ?? '') ?? texts.DEFAULT
  return { message, cepToRetry: isRefusal(refusal) ? undefined : refusal.cep }
}

/** Why the selected address has no delivery options. */
export function addressProblem({ freightDomain }: BasketState) {
  const { data, error } = freightDomain.selectedFreight
  const isKnown = data?.options !== undefined || isRefusal(error ?? {})
  const { cantDeliverMessage, failedMessage } = getLocale().freight
  return { message: isKnown ? cantDeliverMessage : failedMessage, isKnown }
}

export const shouldDisplayFreightOptionsComponent = (state: BasketState) =>
  isByAddress(state)
    ? getSelectedAddressIndex(state) > -1 && Boolean(state.config.enableAddressSelection)
    : !hasFreightError(state)

/** The subscription is offered if it would add delivery options. */
export function shouldShowPrimeBanner(state: BasketState) {
  const type = getPrimeType(state)
  const mayJoin = type === PRIME_TYPES.ASSINATURA || type === PRIME_TYPES.ASSINATURA_TRIAL
  return mayJoin && getFreightOptions(state).some(isForSubscribers)
}

export const shouldDisplayAddNewAddressButton = (state: BasketState) =>
  Boolean(state.config.enableAddNewAddressButton) && !isByAddress(state) && isLogged(state)

/** Whether the customer's addresses and their delivery prices are still loading. */
export const areAddressesComing = ({ freightDomain }: BasketState) =>
  ['NOT_REQUESTED', 'REQUESTED'].includes(freightDomain.freightsForAddresses.status)

/** If a store ships the cart, only the quotes show which addresses it delivers to. */
export const shouldShowLoading = (state: BasketState) =>
  isShipFromStoreContext(state) && isLogged(state) && areAddressesComing(state)

/** A subscription made in this basket is known here before the shell reports it. */
const hasSubscribed = (state: BasketState) =>
  state.customer.prime || getPrimeType(state) === PRIME_TYPES.ASSINANTE

/** Subscribers can choose their delivery options. So can others, where choosing one offers the subscription. */
export const mayChoosePrime = (state: BasketState, isSubscriber: boolean) =>
  isSubscriber || hasSubscribed(state) || isOvraPrimeModalEnabled(state)

/** Whether the shell knows the customer as a subscriber. */
export async function customerHasPrime() {
  const context = await getIntegrationManager().getAppContext().getQarvContext()
  return context?.c_prime === 'true'
}
export const shouldShowOvraPrimeModal = async (state: BasketState) =>
  isOvraPrimeModalEnabled(state) && !hasSubscribed(state) && !(await customerHasPrime())
