/*
 * Picks the component by `mode` and passes the props on unchanged; a missing or unlisted mode gets
 * the picker.
 */
import { SelectMenu } from './SelectMenu'
import { SelectOptionList } from './SelectOptionList'
import { SelectPicker } from './SelectPicker'
import type { SelectProps } from './SelectProps'

/** Lets the customer choose one of several `Option`s. */
export function Select(props: SelectProps) {
  const { mode } = props
  if (mode === 'custom' || mode === 'image') return <SelectOptionList {...props} />
  return mode === 'menu' ? <SelectMenu {...props} /> : <SelectPicker {...props} />
}
