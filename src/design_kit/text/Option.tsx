/*
 * Draws one pressable row: a picture if there is one, the text with an optional hint below it, and
 * a check icon at the right while the row is highlighted. The theme is resolved once and handed on
 * to the themed parts. `markTerm` cuts the text in three, and the middle part goes into a nested
 * `Text` with its own colours, so the line still wraps as one.
 */
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Image } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { useTheme, type DesignTheme } from '../theme/theme'
import { markTerm } from './markTerm'

/** One row of a list of choices. */
export function Option(props: OptionProps) {
  const { label, value = '', autoCompleteTerm, hint, image, highlighted, disabled, onPress } = props
  const theme = useTheme(props.theme)
  const { color, brand } = theme
  // An empty label falls back to the value, and the number 0 is shown as "0". With the label "Azul
  // Marinho" and the term "mar" the parts are "Azul ", "Mar" and "inho"; without a match the whole
  // text is in `before`.
  const [before, found, after] = markTerm(label || String(value), autoCompleteTerm)
  // Goes on the picture and the texts but not on the check mark, which keeps its full colour.
  const faded = disabled && { opacity: 0.6 }
  return (
    <Touchable
      theme={theme}
      aria-selected={Boolean(highlighted)}
      aria-disabled={disabled && !onPress}
      onPress={onPress}
    >
      <View inline style={[row, Boolean(image) && { minHeight: 50 }]}>
        {image && (
          <View style={[thumbnail, faded]}>
            <Image src={image} />
          </View>
        )}
        <View style={[texts, faded]}>
          <Text theme={theme} size="sm">
            {before}
            <Text
              theme={theme}
              size="sm"
              style={{ color: color.primary[brand], backgroundColor: color.grey.lighter[brand] }}
            >
              {found}
            </Text>
            {after}
          </Text>
          {hint && (
            <Text theme={theme} color="medium" style={{ fontSize: 10 }}>
              {hint}
            </Text>
          )}
        </View>
        <View style={mark}>
          {highlighted && (
            <Svg theme={theme} image="icon-check" width={15} height={15} fill={color.success.medium[brand]} />
          )}
        </View>
      </View>
    </Touchable>
  )
}
export type OptionProps = {
  label?: string
  value?: string | number
  /** The search term to stress in the shown text. */
  autoCompleteTerm?: string
  hint?: string
  image?: string
  highlighted?: boolean
  /** Changes only the look: a press still counts. */
  disabled?: boolean
  /**
   * While this is given, a disabled row is faded but not announced as disabled.
   */
  onPress?: () => void
  /** Marks the option that a select starts with. */
  isSelected?: boolean
  /** Stands small above the label in a select of pictures, once the option is chosen. */
  placeholder?: string
  theme?: DesignTheme
}

const row: ViewStyle = { alignItems: 'center', borderBottomWidth: 1, borderBottomColor: '#e6e6e6' }
const thumbnail: ViewStyle = { width: 50, minWidth: 50, height: 50, padding: 5 }
const texts: ViewStyle = {
  width: '95%',
  flexGrow: 1,
  flexShrink: 1,
  justifyContent: 'center',
  paddingVertical: 20,
  paddingLeft: 10,
  paddingRight: 40,
}
/**
 * Taken out of the row's flow: 25 wide and 15 from the edge, it fills the 40 that `texts` keeps
 * free at its right.
 */
const mark: ViewStyle = { position: 'absolute', right: 15, width: 25, height: 25, padding: 5 }
