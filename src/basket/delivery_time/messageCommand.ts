import type { FreightOption } from '../store/records'

/** Where a delivery time shows: in the menu of options, below a line, or in the box of the selected option. */
export const FREIGHT_MESSAGE_COMPONENTS = {
  FREIGHT_MENU: 'FREIGHT_MENU',
  LINE: 'LINE',
  FREIGHT_COMPONENT: 'FREIGHT_COMPONENT',
} as const

export type LineCommand = { component: 'LINE'; payload: { lineId: string } }
/** The menu passes the whole option, since it may belong to another quote than the selected one. */
export type OptionCommand = {
  component: 'FREIGHT_MENU' | 'FREIGHT_COMPONENT'
  payload: { freightOptionId: string } & Partial<FreightOption>
}
export type FreightMessageCommand = LineCommand | OptionCommand
