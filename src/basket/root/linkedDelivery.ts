import { customerNow } from '../../core/session'
import { basketStore } from '../store/basketStore'
import { getFreightOptions } from '../store/freightSelectors'

/** What a visitor who has logged in keeps, until a session has it. All open baskets share it, as they do a session. */
let kept = ''

/** The delivery option that a basket's link names. It counts until a session has it: after that the customer chooses. */
export function linkedDelivery(option = '') {
  let isVisitors = !customerNow()
  let next = option
  kept = ''
  return {
    current: () => next || kept,
    end: () => void (next = kept = ''),
    /** The session of a visitor who logs in begins with the visitor's option. */
    changeCustomer() {
      // All open baskets call this. The first one then empties the store, where the others find no option any more.
      kept = isVisitors ? visitorsOption(option, next) || kept : ''
      next = ''
      isVisitors = !customerNow()
    },
  }
}

/** The link's option, or another one that was chosen instead. The usual one isn't kept: customers may have a better. */
function visitorsOption(linked: string, next: string) {
  const state = basketStore.getState()
  const { selectedOption } = state.freight
  if (selectedOption === null) return next
  if (selectedOption === linked) return linked
  const isUsual = getFreightOptions(state).every((option) => option.id !== selectedOption || option.default)
  return isUsual ? '' : selectedOption
}
