import { isBffEnable, isOvraPrimeModalEnabled } from '../config/flags'
import { createFreightTimeMessage } from '../delivery_time/classicMessages'
import { createFreightMenuTimeMessage } from '../delivery_time/menuMessages'
import { getPrimeType, PRIME_TYPES } from '../services/subscription'
import { getIntegrationManager } from '../shell/integrationManager'
import type { BasketState } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { FREIGHT_SELECTION_MODE } from '../store/freight'
import { getSelectedAddress, selectedCep } from '../store/freightSelectors'
import type { FreightOption, FreightResult } from '../store/records'
import { isShipFromStoreContext } from '../store/shipFromStore'
import { getLocale } from '../texts/getLocale'
import { getSelectedAddressIndex } from './carouselAddresses'

/** The postal code that was typed; of a basket that its back end draws, the one that it goes to. */
export const getRequestedCep = (state: BasketState) =>
  state.freight.cep || (!getSelectedAddress(state) && selectedCep(state)) || ''

const isForSubscribers = ({ id }: FreightOption) => id.includes('PRIME')

/** A quote's options as the menu shows them, each with the time it takes. Some customers may not have a subscriber's. */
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

/** The ways to bring the basket to its place. */
export const getFreightOptions = (state: BasketState) =>
  optionsOf(state, state.freightDomain.selectedFreight.data)
/** The ways to bring it to the postal code that was just typed. */
export const getCepInputFreightOptions = (state: BasketState) =>
  optionsOf(state, state.freightDomain.cepInputFreightOptions.data)

const isByAddress = ({ freight }: BasketState) =>
  freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST

export const isFetching = ({ freightDomain }: BasketState) =>
  [freightDomain.selectedFreight, freightDomain.cepInputFreightOptions].some(
    ({ status }) => status === 'REQUESTED',
  )
/** The postal code that was typed last can't be the basket's place, or nobody knows whether it can. */
export const hasFreightError = ({ freightDomain }: BasketState) =>
  freightDomain.cepInputFreightOptions.status === 'FAILED'

/** An outage gives no reason; without one it may work the next time. */
const isRefusal = ({ errorCode }: FreightResult) => Boolean(errorCode) && errorCode !== 'UNKNOWN'

/** Why there is no delivery to the typed postal code, and that code where it is worth asking about again. */
export function typedCepProblem({ freightDomain }: BasketState) {
  const { status, error } = freightDomain.cepInputFreightOptions
  if (status !== 'FAILED') return undefined
  const refusal = (error ?? {}) as FreightResult
  const texts = getLocale().freightErrorMessage
  const message = new Map(Object.entries(texts)).get(refusal.errorCode ?? '') ?? texts.DEFAULT
  return { message, cepToRetry: isRefusal(refusal) ? undefined : refusal.cep }
}

/** Why there is nothing to choose from for the selected address. */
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

/** The subscription is offered to whoever would have a better delivery with it. */
export function shouldShowPrimeBanner(state: BasketState) {
  const type = getPrimeType(state)
  const mayJoin = type === PRIME_TYPES.ASSINATURA || type === PRIME_TYPES.ASSINATURA_TRIAL
  return mayJoin && getFreightOptions(state).some(isForSubscribers)
}

export const shouldDisplayAddNewAddressButton = (state: BasketState) =>
  Boolean(state.config.enableAddNewAddressButton) && !isByAddress(state) && isLogged(state)

/** Whether the customer's addresses, and what delivery there costs, are yet to come. */
export const areAddressesComing = ({ freightDomain }: BasketState) =>
  ['NOT_REQUESTED', 'REQUESTED'].includes(freightDomain.freightsForAddresses.status)

/** Which addresses a store can send to is known only once each of them was asked about. */
export const shouldShowLoading = (state: BasketState) =>
  isShipFromStoreContext(state) && isLogged(state) && areAddressesComing(state)

/** Who subscribed in this basket is known there first. */
const hasSubscribed = (state: BasketState) =>
  state.customer.prime || getPrimeType(state) === PRIME_TYPES.ASSINANTE

/** The deliveries of subscribers are for them, and for whoever can become one while choosing. */
export const mayChoosePrime = (state: BasketState, isSubscriber: boolean) =>
  isSubscriber || hasSubscribed(state) || isOvraPrimeModalEnabled(state)

/** Whether the shell knows the customer as a subscriber. */
export async function customerHasPrime() {
  const context = await getIntegrationManager().getAppContext().getQarvContext()
  return context?.c_prime === 'true'
}
export const shouldShowOvraPrimeModal = async (state: BasketState) =>
  isOvraPrimeModalEnabled(state) && !hasSubscribed(state) && !(await customerHasPrime())
