import { customerNow } from '../../core/session'
import { basketStore } from '../store/basketStore'

/** The delivery option that a basket's link names. It counts until a session has it: after that the customer chooses. */
export function linkedDelivery(option = '') {
  let isVisitors = !customerNow()
  let isOver = false
  return {
    current: () => (isOver ? '' : option),
    end: () => void (isOver = true),
    /** It also counts in the session of a visitor who logs in, unless the visitor has chosen another option. */
    changeCustomer() {
      const { selectedOption } = basketStore.getState().freight
      isOver = !isVisitors || ![null, option].includes(selectedOption)
      isVisitors = false
    },
  }
}
