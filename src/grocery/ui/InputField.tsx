import { useEffect, useRef, useState } from 'react'
import { TextInput, View, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native'
import { FloatingLabel } from './FloatingLabel'
import { useFieldOrder } from './Form'
import { groceryTheme } from './groceryTheme'
import { Typography } from './Typography'

/** A text field with a floating label, and an error under it. */
export function InputField({ label, error, format, submitOnReachEnd, ...props }: InputFieldProps) {
  const { value, onChangeText, onSubmitEditing, maxLength, editable = true, ...rest } = props
  const { onBlur, style, ...platform } = rest
  const [isFocused, setIsFocused] = useState(false)
  const field = useRef<TextInput>(null)
  const order = useFieldOrder()
  useEffect(() => order?.join(field.current!), [order])

  const next = () => order?.next(field.current!)
  function submit() {
    next()?.focus()
    onSubmitEditing?.()
  }
  function change(typed: string) {
    const text = format ? format(typed) : typed
    if (submitOnReachEnd && text.length === maxLength && text !== value) submit()
    onChangeText(text)
  }
  const isError = Boolean(error)
  // A placeholder takes the label's place in an empty field.
  const isRaised = isFocused || value !== '' || Boolean(rest.placeholder)
  return (
    <View style={[frame, style]}>
      {label && <FloatingLabel text={label} isRaised={isRaised} isError={isError} />}
      <TextInput
        ref={field}
        accessibilityLabel={label}
        autoCapitalize="words"
        maxFontSizeMultiplier={1.2}
        placeholderTextColor={colors.grey}
        {...platform}
        editable={editable}
        value={value}
        maxLength={maxLength}
        submitBehavior={order ? 'submit' : 'blurAndSubmit'}
        onChangeText={change}
        onSubmitEditing={submit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false)
          onBlur?.()
        }}
        style={[line, !editable && { color: colors.grey }, isError && wrong, isFocused && highlighted]}
      />
      {isError && (
        <Typography role="alert" fontSize="label" color="error" style={{ minHeight: 20 }}>
          {error}
        </Typography>
      )}
    </View>
  )
}
type Platform = 'keyboardType' | 'autoFocus' | 'autoCapitalize' | 'placeholder' | 'maxLength' | 'testID'
export type InputFieldProps = Pick<TextInputProps, Platform | 'editable' | 'textContentType'> & {
  value: string
  onChangeText: (text: string) => void
  label?: string
  /** What is wrong with the text. */
  error?: string
  /** Formats what was typed, such as a postal code. */
  format?: (text: string) => string
  /** Submits by itself once the text has its full length. */
  submitOnReachEnd?: boolean
  /** For the keyboard's return key. Within a `Form` the next field has the focus by then. */
  onSubmitEditing?: () => void
  onBlur?: () => void
  style?: ViewStyle
}

const { colors } = groceryTheme
const frame: ViewStyle = { width: '100%', marginTop: 8 }
const line: TextStyle = {
  width: '100%',
  height: 48,
  paddingTop: 22,
  paddingBottom: 4,
  paddingHorizontal: 0,
  fontSize: 16,
  color: colors.darkGrey,
  borderWidth: 0,
  borderBottomWidth: 1,
  borderBottomColor: colors.grey,
  outlineStyle: 'solid',
  outlineWidth: 0,
}
const wrong: TextStyle = { borderBottomColor: colors.error }
const highlighted: TextStyle = { borderBottomWidth: 2, borderBottomColor: colors.primary }
