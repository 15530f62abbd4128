import { logFailure } from '../../core/failures'
import { isPersistentFreightEnabled } from '../config/flags'
import { setPersistentFreight } from '../shell/persistedPlace'
import { basketStore } from '../store/basketStore'
import { createFreightOptionSelectedAction } from '../store/freight'
import { actionCreators } from '../store/freightDomain'
import { FREIGHT_OPTIONS, getDefaultFreightOptionId } from '../store/freightOptions'
import { getFreightOptions } from '../store/freightSelectors'
import type { FreightOption } from '../store/records'
import { basketLoads, type BasketLoad } from './basketLoads'
import { cartIdInUse, hasLineFromStore } from './cartInUse'
import { answerOf, runFreightQuery } from './composedQueries'
import { getSelectedFreightOptionId } from './keptOption'

const { SELECTED_FREIGHT, FREIGHT_PROMOTIONS } = actionCreators

/** Loads the delivery options for a postal code, and keeps the customer's option if it is still offered. */
export async function fetchFreight({ cep, customerId }: { cep?: string | null; customerId?: string }) {
  const load = basketLoads().begin('delivery')
  const former = getFreightOptions(basketStore.getState())
  if (!cep) {
    load.write(SELECTED_FREIGHT.createFailedAction('Cep was empty.'))
    return undefined
  }
  load.write(SELECTED_FREIGHT.createRequestedAction())
  load.write(FREIGHT_PROMOTIONS.createRequestedAction())
  try {
    const answer = await runFreightQuery(
      'GET_FREIGHT_WITH_PROMOTION',
      {
        zipCode: cep,
        cartId: await cartIdInUse(),
        customerId,
        options: hasLineFromStore() ? FREIGHT_OPTIONS.EXPRESS : undefined,
      },
      load.signal,
    )
    const { details, result: promotions = [] } = answer.promotedFreight ?? {}
    const freight = answer.freight?.result ?? {}
    load.write(SELECTED_FREIGHT.createFulfilledAction(freight))
    load.write(FREIGHT_PROMOTIONS.createFulfilledAction(details?.[0]?.success ? promotions : []))
    await keepOption(freight.options ?? [], load, getDefaultFreightOptionId(former))
    return answer
  } catch (failure) {
    const { freight, promotedFreight } = answerOf(failure)
    if (load.isCurrent()) logFailure('fetchFreight', failure)
    load.write(SELECTED_FREIGHT.createFailedAction(freight?.result ?? {}))
    load.write(FREIGHT_PROMOTIONS.createFailedAction(promotedFreight?.result ?? {}))
    return undefined
  }
}

/** Keeps the customer's option, even one chosen while the request was under way, else selects the default one. */
async function keepOption(options: FreightOption[], load: BasketLoad, formerUsual?: string) {
  const state = basketStore.getState()
  const isPersistent = isPersistentFreightEnabled(state)
  const { selectedOption } = state.freight
  const chosen = await getSelectedFreightOptionId(options, selectedOption, isPersistent, formerUsual)
  const usual = getDefaultFreightOptionId(options)
  load.write(createFreightOptionSelectedAction(chosen ?? usual))
  const kept = (isPersistent && chosen) || usual
  if (kept && load.isCurrent()) await setPersistentFreight(kept)
}
