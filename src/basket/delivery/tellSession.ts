import { logFailure } from '../../core/failures'
import { BFF_SCREENS, SELECT_DELIVERY } from '../bff/vocabulary'
import { holdSummary } from '../services/fetchSummary'
import { sendAction } from '../session/sendAction'
import { tellFailedStep } from '../session/tellFailedStep'

/** Sends the chosen delivery to the session; the customer stays on the screen. Resolves to whether it was accepted. */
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
