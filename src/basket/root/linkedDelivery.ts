import { customerNow } from '../../core/session'
import { basketStore } from '../store/basketStore'
import { getFreightOptions } from '../store/freightSelectors'

/** The delivery option that a basket's link names. It counts until a session has it: after that the customer chooses. */
export function linkedDelivery(option = '') {
  let isVisitors = !customerNow()
  let next = option
  return {
    current: () => next,
    end: () => void (next = ''),
    /** The session of a visitor who logs in begins with the visitor's option. */
    changeCustomer() {
      next = isVisitors ? visitorsOption(option) : ''
      isVisitors = false
    },
  }
}

/** The link's option, or another one that was chosen instead. The usual one isn't kept: customers may have a better. */
function visitorsOption(linked: string) {
  const state = basketStore.getState()
  const { selectedOption } = state.freight
  if (selectedOption === null || selectedOption === linked) return linked
  const isUsual = getFreightOptions(state).every((option) => option.id !== selectedOption || option.default)
  return isUsual ? '' : selectedOption
}
