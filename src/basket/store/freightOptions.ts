import type { FreightOption } from './records'

/** The delivery options that the code refers to by their ids. */
export const FREIGHT_OPTIONS = { EXPRESS: 'EXPRESS', PICK_UP_IN_STORE: 'PICK_UP_IN_STORE' } as const

/** The id of the default option, or else of the first. */
export const getDefaultFreightOptionId = (options: FreightOption[] = []) =>
  (options.find((option) => option.default) ?? options[0])?.id
