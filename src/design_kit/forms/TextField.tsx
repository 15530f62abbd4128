/*
 * Joins a native text input to the state in `useFieldText` and surrounds it with what its props
 * ask for. The displayed text is `field.text`, not `value`: typing, clearing, completing and
 * submitting go through the hook, which updates that text and tells the owner. The completion lies
 * over the input, the clear button at its right edge, and the hint below it, alone or inside the
 * counter.
 */
import type { Ref } from 'react'
import { TextInput, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native'
import { osName } from '../../platform/os'
import { Col } from '../grid/Col'
import { Grid } from '../grid/Grid'
import { Svg } from '../icons/Svg'
import { fontSizeOf } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { onPhone, type Responsive } from '../theme/responsive'
import { useTheme, type DesignTheme } from '../theme/theme'
import { CharacterCount } from './CharacterCount'
import { EmailCompletion } from './EmailCompletion'
import { Hint } from './Hint'
import { useFieldText } from './useFieldText'

/** The kit's text input, with a mask, e-mail completion, clear button, hint and character counter where asked for. */
export function TextField(props: TextFieldProps) {
  // Unpacked in steps until `platform` holds what is handed to the native input as it is, `ref`
  // included.
  const { theme: given, variant = 'default', hint, showMaxLength, showMinLength, ...rest } = props
  const { value, maskInput, type, autocomplete, onChange, onChangeText, onSubmitEditing, ...more } = rest
  const { cleanButton = true, cleanButtonPress, onFocus, onBlur, ...others } = more
  const { maxLength, minLength, multiline = false, numberOfLines = 3, style, ...platform } = others
  const theme = useTheme(given)
  const { color, brand } = theme
  const email = type === 'email' && Boolean(autocomplete)
  const field = useFieldText({ value, maskInput, email, onChange, onChangeText, onSubmitEditing })
  const isError = variant === 'error'
  const fontSize = fontSizeOf(theme, 'sm')
  // A single-line field counts as 1 whatever `numberOfLines` says. On an iPhone, 3 lines at a font
  // size of 15 get a height of at least 3 × 15 × 1.2 + 20 = 74, where 20 is the padding above and
  // below.
  const lines = (multiline && onPhone(numberOfLines)) || 1
  const counted = Boolean((showMaxLength && maxLength) || (showMinLength && minLength))
  const hintLine = (
    <Hint theme={theme} variant={variant} style={!isError && { color: color.grey.medium[brand] }}>
      {hint}
    </Hint>
  )

  function clear() {
    // Empties the text and reports '' through `onChange` and `onChangeText` first, so the owner
    // has already heard of it when `cleanButtonPress` runs.
    field.clear()
    cleanButtonPress?.()
  }

  // `platform` is spread after the defaults and before the field's own props: a caller can change
  // `spellCheck` or the accessibility label, but not the handling of the text. The counter goes up
  // from 0 when there is a `minLength`, and otherwise down from `maxLength`.
  return (
    <Grid theme={theme}>
      <Col theme={theme} relative>
        {field.completion !== '' && (
          <EmailCompletion
            theme={theme}
            typed={field.text}
            completion={field.completion}
            onPress={field.complete}
          />
        )}
        <TextInput
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          placeholderTextColor={color.grey.medium[brand]}
          spellCheck={false}
          autoCorrect={false}
          accessibilityLabel={platform.placeholder}
          {...platform}
          multiline={multiline}
          numberOfLines={lines}
          maxLength={maskInput?.length ?? maxLength}
          value={field.text}
          onChangeText={field.type}
          onFocus={() => onFocus?.(field.text)}
          onBlur={() => onBlur?.(field.text)}
          onSubmitEditing={field.submit}
          style={[
            input,
            {
              paddingRight: cleanButton && field.text ? 35 : 10,
              fontSize,
              backgroundColor: color.white,
              borderBottomColor: (isError ? color.error.medium : color.grey.light)[brand],
            },
            multiline && { textAlignVertical: 'top' },
            // An iPhone takes the number of lines for the most that may show.
            multiline && osName === 'ios' && { minHeight: lines * fontSize * 1.2 + 20 },
            style,
          ]}
        />
        {!multiline && cleanButton && field.text !== '' && (
          <View style={cleaner}>
            <Touchable theme={theme} accessibilityLabel="Limpar" onPress={clear} style={cross}>
              <Svg theme={theme} image="icon-close" width={15} height={15} fill="#999" />
            </Touchable>
          </View>
        )}
      </Col>
      {hint !== null && !showMaxLength && !showMinLength && (
        <Col theme={theme} spacingTop="xxs">
          {hintLine}
        </Col>
      )}
      {hint !== null && counted && (
        <CharacterCount
          theme={theme}
          count={minLength ? field.text.length : (maxLength ?? 0) - field.text.length}
        >
          {hintLine}
        </CharacterCount>
      )}
    </Grid>
  )
}
type Replaced = 'value' | 'numberOfLines' | 'onChange' | 'onFocus' | 'onBlur' | 'onSubmitEditing'
export type TextFieldProps = Omit<TextInputProps, Replaced> & {
  ref?: Ref<TextInput>
  /** The text to start with; a change of it replaces what the field holds. */
  value?: string
  /**
   * Its length takes the place of `maxLength`, so "00000-000" admits 9 characters.
   */
  maskInput?: string
  /** "email" together with `autocomplete` offers the rest of an address. */
  type?: string
  autocomplete?: boolean
  minLength?: number
  showMaxLength?: boolean
  showMinLength?: boolean
  /** Null takes away the line under the field. */
  hint?: string | null
  variant?: 'default' | 'error'
  numberOfLines?: Responsive<number>
  /**
   * True unless given. A multiline field shows no clear button either way, nor does an empty one.
   */
  cleanButton?: boolean
  cleanButtonPress?: () => void
  /**
   * Called twice for a typed edit: with the text shown before it, then with the new text as typed,
   * before the mask is laid over it. `onChangeText` hears only the new one.
   */
  onChange?: (text: string) => void
  /**
   * Receives the text as shown, with its mask.
   */
  onFocus?: (text: string) => void
  onBlur?: (text: string) => void
  /**
   * Called from an effect after the render that follows a submit, so that the owner's state holds
   * a completed address by then.
   */
  onSubmitEditing?: () => void
  name?: string
  theme?: DesignTheme
}

const input: TextStyle = {
  width: '100%',
  padding: 10,
  zIndex: 0,
  color: '#666',
  borderWidth: 0,
  borderBottomWidth: 2,
  outlineStyle: 'solid',
  outlineWidth: 0,
}
const cleaner: ViewStyle = { position: 'absolute', right: 0, bottom: '40%', marginBottom: -10 }
/** The padding is there for the finger: the cross itself is 15 wide. */
const cross: ViewStyle = { width: 35, height: 35, padding: 10 }
