import type { FreightOption } from './records'

/** The ways of delivery that the basket itself names. */
export const FREIGHT_OPTIONS = { EXPRESS: 'EXPRESS', PICK_UP_IN_STORE: 'PICK_UP_IN_STORE' } as const

/** The back end's own choice, else the first option. */
export const getDefaultFreightOptionId = (options: FreightOption[] = []) =>
  (options.find((option) => option.default) ?? options[0])?.id
