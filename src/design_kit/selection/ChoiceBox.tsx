/*
 * Draws the closed state of a select: an optional picture, the text, and an arrow at the right
 * edge. It keeps no state; `chosen` alone decides between the option's label and the placeholder.
 * In the mode "image" a chosen option also gets a small title above its label, so the words that
 * asked for the choice stay readable.
 */
import { Text as PlatformText, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Image } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import type { Theme } from '../theme/theme'
import { getSelectColorStyles, getSelectStyles } from './selectLooks'
import type { SelectProps } from './SelectProps'
import type { Choice } from './useChoice'

/** The chosen option, or the words that ask for one, over a line. */
export function ChoiceBox({ theme, select, closed, chosen }: ChoiceBoxProps) {
  const { mode, placeholderText, size, variant } = select
  const { color, brand } = theme
  // Comes last in the style list below, so its height, line colour and opacity win over those of
  // `getSelectStyles`.
  const look = {
    height: size === 'lg' ? 50 : 42,
    borderBottomColor: getSelectColorStyles(theme, variant),
    opacity: closed ? 0.6 : 1,
  }
  return (
    <View inline style={[box, getSelectStyles(theme), look]}>
      {chosen?.image && <Image theme={theme} src={chosen.image} width={35} height={35} style={picture} />}
      <View style={texts}>
        {chosen ? (
          <>
            {mode === 'image' && (
              <Text theme={theme} numberOfLines={1} style={smallTitle}>
                {chosen.placeholder ?? placeholderText}
              </Text>
            )}
            <Text theme={theme} size="sm" numberOfLines={1} style={{ color: '#666' }}>
              {chosen.label}
              {chosen.hint && (
                <Text theme={theme} style={{ fontSize: 11, color: color.error.medium[brand] }}>
                  {` - ${chosen.hint}`}
                </Text>
              )}
            </Text>
          </>
        ) : (
          <PlatformText allowFontScaling={false} numberOfLines={1}>
            {placeholderText}
          </PlatformText>
        )}
      </View>
      <View style={arrow}>
        <Svg theme={theme} image="icon-arrow" width={10} height={10} fill="#666" rotate={-90} />
      </View>
    </View>
  )
}
type ChoiceBoxProps = { theme: Theme; select: SelectProps; closed: boolean; chosen?: Choice }

const box: ViewStyle = {
  width: '100%',
  padding: 10,
  alignItems: 'center',
  justifyContent: 'flex-start',
  borderBottomWidth: 2,
  overflow: 'hidden',
}
const picture = { marginRight: 10 }
/**
 * The padding keeps long labels off the arrow, which is out of the flow: the text ends 10 + 15 =
 * 25 from the right edge, while the arrow covers 10 to 20.
 */
const texts: ViewStyle = { flex: 1, paddingRight: 15 }
const smallTitle: TextStyle = { fontSize: 11, color: '#999' }
/**
 * Placed absolutely, so that it stays at the edge however short or long the text is.
 */
const arrow: ViewStyle = { position: 'absolute', right: 10 }
