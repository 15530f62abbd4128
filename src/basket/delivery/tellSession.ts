import { logFailure } from '../../core/failures'
import { BFF_SCREENS, SELECT_DELIVERY } from '../bff/vocabulary'
import { holdSummary } from '../services/fetchSummary'
import { sendAction } from '../session/sendAction'
import { tellFailedStep } from '../session/tellFailedStep'

/** Sends the basket that its back end draws to a place; the customer stays with the choice. Tells whether it went. */
export const tellSession = (payload: { zipCode: string; addressId?: string; freightOptionId?: string }) =>
  holdSummary(async () => {
    try {
      await sendAction({ screen: BFF_SCREENS.DELIVERY, action: { type: SELECT_DELIVERY, payload } })
      return true
    } catch (failure) {
      logFailure(SELECT_DELIVERY, failure)
      tellFailedStep(failure)
      return false
    }
  })
