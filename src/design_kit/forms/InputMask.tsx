import { TextField, type TextFieldProps } from './TextField'

/** A text field that lays what is typed over a mask, such as "00000-000" for a postal code. */
export function InputMask({ mask, ...props }: InputMaskProps) {
  return <TextField {...props} maskInput={mask} />
}
type InputMaskProps = Omit<TextFieldProps, 'maskInput'> & { mask: string }
