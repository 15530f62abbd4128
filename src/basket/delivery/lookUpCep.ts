import { describeFailure, logFailure, orElse } from '../../core/failures'
import { isBffEnable } from '../config/flags'
import { quotedAction } from '../services/addressFreights'
import { basketLoads, storeLoads } from '../services/basketLoads'
import { answerOf, runQuery, type FreightAnswer } from '../services/composedQueries'
import { getCustomerAndCart } from '../services/credentials'
import { chosenCep } from '../services/currentCep'
import { getCustomerRequest } from '../services/customerAddresses'
import { fetchFreight } from '../services/fetchFreight'
import { fetchSummary } from '../services/fetchSummary'
import { rememberPlace } from '../services/updateDelivery'
import { sendAction } from '../session/sendAction'
import { BFF_SCREENS, SELECT_DELIVERY } from '../session/vocabulary'
import { basketStore } from '../store/basketStore'
import { createSetCustomerDataAction } from '../store/customer'
import {
  createCepChangedAction,
  createFreightOptionSelectedAction,
  FREIGHT_SELECTION_MODE,
  type FreightSelection,
} from '../store/freight'
import { actionCreators } from '../store/freightDomain'
import type { FreightResult } from '../store/records'

const { CEP_INPUT_FREIGHT_OPTIONS } = actionCreators

const lookups = storeLoads()

/**
 * Asks how the basket can be delivered to a postal code. `before` is what was selected until the customer typed it;
 * without it the basket stays as it is. Of several postal codes the last one counts.
 */
export async function getFreight(zipCode: string, before?: FreightSelection) {
  const lookup = lookups().begin()
  lookup.write(CEP_INPUT_FREIGHT_OPTIONS.createRequestedAction())
  try {
    const { cartId, ...customer } = await getCustomerAndCart()
    if (customer.customerId) void learnConstraints(customer)
    const { customerId } = customer
    if (isByAddress()) {
      lookup.write(CEP_INPUT_FREIGHT_OPTIONS.createResetDataAction())
      return await fetchFreight({ cep: zipCode, customerId })
    }
    const asked = { customerId, cartId, zipCode }
    const answer = await runQuery<FreightAnswer>('GET_FREIGHT_WITH_PROMOTION', asked, lookup.signal)
    const quote = answer.freight?.result ?? {}
    lookup.write(CEP_INPUT_FREIGHT_OPTIONS.createFulfilledAction(quote))
    if (before && lookup.isCurrent()) await deliverTo(zipCode, quote, before)
    return quote
  } catch (failure) {
    if (!lookup.isCurrent()) return undefined
    logFailure('getFreight', failure)
    const refusal = answerOf(failure).freight?.result
    lookup.write(CEP_INPUT_FREIGHT_OPTIONS.createFailedAction(refusal ?? describeFailure(failure)))
    if (!isBffEnable(basketStore.getState())) showInBasket(zipCode, refusal ?? { errorCode: 'UNKNOWN' })
    return undefined
  }
}

const isByAddress = () =>
  basketStore.getState().freight.freightSelectionMode === FREIGHT_SELECTION_MODE.ADDRESS_LIST

const learnConstraints = (customer: { customerId: string; token: string }) =>
  orElse('Erro ao obter customer constraints', undefined, async () => {
    const { hasPrime, _constraints } = await getCustomerRequest(customer)
    const { customerId, token } = customer
    basketStore.dispatch(createSetCustomerDataAction(customerId, token, String(hasPrime), _constraints))
  })

/** Sends the basket there the usual way, unless it goes to an address or the customer chose a way before. */
async function deliverTo(zipCode: string, quote: FreightResult, before: FreightSelection) {
  const usual = quote.options?.find((option) => option.default)
  const isChosen = before.selectedOption && before.cep === zipCode
  if (!usual || isChosen || before.freightCalculatedFrom === 'ADDRESS') return
  const isServerDriven = isBffEnable(basketStore.getState())
  if (!isServerDriven) showInBasket(zipCode, quote)
  basketStore.dispatch(createFreightOptionSelectedAction(usual.id))
  if (!isServerDriven) return void fetchSummary()
  const action = { type: SELECT_DELIVERY, payload: { zipCode, freightOptionId: usual.id } }
  await sendAction({ screen: BFF_SCREENS.DELIVERY, action })
}

/** The classic basket tells of the delivery to the typed place, where it goes there. */
function showInBasket(zipCode: string, quote: FreightResult) {
  const { freightCalculatedFrom } = basketStore.getState().freight
  if (freightCalculatedFrom === 'NONE') basketStore.dispatch(createCepChangedAction(zipCode))
  if (chosenCep() !== zipCode) return
  basketLoads().begin('delivery').write(quotedAction(quote))
  void rememberPlace(zipCode)
}
