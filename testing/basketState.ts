import type { BasketConfig } from '../src/basket/config/BasketConfig'
import type { BffComponent } from '../src/basket/bff/protocol'
import { basketRootReducer, type BasketState } from '../src/basket/store/basketStore'
import type { CartLine, FreightOption } from '../src/basket/store/records'

type Given = {
  config?: BasketConfig
  /** The options of the selected quote. `chosen` is the id of the selected one. */
  options?: FreightOption[]
  chosen?: string
  lines?: CartLine[]
  /** The session's last answer. */
  components?: BffComponent[]
}

/** The basket's state after all back ends have answered. */
export function basketState({ config = {}, options, chosen = '', lines, components }: Given): BasketState {
  const state = basketRootReducer(undefined, { type: 'start' })
  const fulfilled = { error: null, status: 'FULFILLED' } as const
  return {
    ...state,
    config,
    freight: { ...state.freight, selectedOption: chosen },
    freightDomain: { ...state.freightDomain, selectedFreight: { data: { options }, ...fulfilled } },
    basketDomain: { ...state.basketDomain, cart: { data: { lines }, ...fulfilled } },
    paymentDomain: { data: { components }, ...fulfilled },
  }
}
