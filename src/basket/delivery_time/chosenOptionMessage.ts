import type { BasketState } from '../store/basketStore'
import { getSelectedOrDefaultFreightOption } from '../store/freightSelectors'
import type { FreightOption } from '../store/records'
import { createFreightTimeMessage } from './classicMessages'

export const buildFreightMessage = (state: BasketState) => (option: Partial<FreightOption>) => ({
  ...option,
  message: createFreightTimeMessage(state, {
    component: 'FREIGHT_COMPONENT',
    payload: { freightOptionId: option.id ?? '' },
  }),
})

/** When the classic basket arrives with the option in force. */
export const getFreightTimeMessage = (state: BasketState) =>
  buildFreightMessage(state)(getSelectedOrDefaultFreightOption(state)).message
