/*
 * Renders one controlled input whose text lives in the store under `bank[field]`. Each keystroke
 * is dispatched, and the stored value comes back through `useAfterSales` on the next render. The
 * parent links the fields by passing each one the ref of its successor.
 */
import type { Ref, RefObject } from 'react'
import { TextInput, type TextStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { brandFont } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { osName } from '../../../platform/os'
import { bankHandleText } from '../afterSalesSlice'
import type { BankField } from '../AfterSalesState'
import { useAfterSales } from '../useAfterSales'

/** One of the numbers of a bank account. Once full, it moves the focus to the next one. */
export function AccountField({ ref, field, label, maxLength, hasLetters, next }: AccountFieldProps) {
  const { bank, button } = useAfterSales()
  const dispatch = useDispatch()
  const value = bank[field] ?? ''
  const goOn = () => next?.current?.focus()
  function type(text: string) {
    dispatch(bankHandleText(field, text))
    // `value` is still the text from before this keystroke, so focus moves only when the field
    // becomes full. With `maxLength` 4, "123" to "1234" moves on, while correcting "1234" to
    // "1235" stays.
    if (text.length === maxLength && value.length < maxLength) goOn()
  }
  return (
    <TextInput
      ref={ref}
      aria-label={label}
      value={value}
      readOnly={button.loading}
      onChangeText={type}
      onSubmitEditing={goOn}
      maxLength={maxLength}
      keyboardType={hasLetters ? 'default' : 'numeric'}
      returnKeyType={osName === 'ios' ? 'done' : 'send'}
      placeholder={label}
      placeholderTextColor="#666"
      allowFontScaling={false}
      style={[
        input,
        brandFont(),
        { flex: maxLength > 2 ? 3 : 1, borderLeftColor: value ? BrandManager.colors.primary : '#bbb' },
      ]}
    />
  )
}
type AccountFieldProps = {
  ref?: Ref<TextInput>
  field: BankField
  label?: string
  maxLength: number
  hasLetters?: boolean
  /**
   * The ref may be empty or absent; submitting then leaves the focus alone.
   */
  next?: RefObject<TextInput | null>
}

const input: TextStyle = {
  minWidth: 0,
  height: 44,
  paddingHorizontal: 12,
  borderLeftWidth: 4,
  fontSize: 14,
  color: '#000',
  backgroundColor: '#f4f4f4',
}
