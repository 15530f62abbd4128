import { customerNow } from '../../core/session'
import { queryCache, queryKeys } from '../session/queryCache'
import { basketStore } from '../store/basketStore'

/**
 * Tells whether the delivery option that a basket's link names still counts. It does until a session has taken it over:
 * after that the customer chooses.
 */
export function linkedDelivery(optionId?: string) {
  const lastAnswer = () => queryCache().getQueryData(queryKeys.session)
  const former = lastAnswer()
  let customer = customerNow()
  let isOver = false
  return {
    isOver: () => (isOver ||= ![undefined, former].includes(lastAnswer())),
    /** It also counts in the session of a visitor who logs in, unless the visitor has chosen another option. */
    changeCustomer(next: string) {
      const { selectedOption } = basketStore.getState().freight
      isOver = customer !== '' || ![null, optionId].includes(selectedOption)
      customer = next
    },
  }
}
