import type { FreightOption } from '../store/records'

/** Where a delivery's time is told: in the menu of options, under a line, in the box of the option in force. */
export const FREIGHT_MESSAGE_COMPONENTS = {
  FREIGHT_MENU: 'FREIGHT_MENU',
  LINE: 'LINE',
  FREIGHT_COMPONENT: 'FREIGHT_COMPONENT',
} as const

export type LineCommand = { component: 'LINE'; payload: { lineId: string } }
/** The menu brings the whole option: a quote that isn't the selected one has other times. */
export type OptionCommand = {
  component: 'FREIGHT_MENU' | 'FREIGHT_COMPONENT'
  payload: { freightOptionId: string } & Partial<FreightOption>
}
export type FreightMessageCommand = LineCommand | OptionCommand
