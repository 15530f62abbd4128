/*
 * Lays the offered end of an e-mail address over a text input as a layer of its own. The typed
 * text is written once more in transparent ink, so that it takes up its width and pushes the
 * visible completion to where the real text ends. One press area spans both parts.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import type { DesignTheme } from '../theme/theme'

/** The rest of an address, faint, right where the typed text ends. A press takes it. */
export function EmailCompletion({ theme, typed, completion, onPress }: EmailCompletionProps) {
  return (
    <View style={overlay}>
      <Touchable theme={theme} accessibilityLabel={typed + completion} onPress={onPress} style={row}>
        <View inline>
          <Text theme={theme} size="sm" style={{ color: 'transparent' }}>
            {typed}
          </Text>
          <Text theme={theme} size="sm" style={offer}>
            {completion}
          </Text>
        </View>
      </Touchable>
    </View>
  )
}
type EmailCompletionProps = { theme: DesignTheme; typed: string; completion: string; onPress: () => void }

/**
 * `box-none` lets touches beside the row reach the input below, and the 35 left free on the right
 * keeps the clear button within reach.
 */
const overlay: ViewStyle = {
  position: 'absolute',
  left: 11,
  right: 35,
  top: 0,
  bottom: 2,
  zIndex: 10,
  overflow: 'hidden',
  alignItems: 'flex-start',
  pointerEvents: 'box-none',
}
/** As high as the field, for the finger. */
const row: ViewStyle = { flexGrow: 1, justifyContent: 'center' }
const offer: TextStyle = { color: '#b1b1b1', backgroundColor: '#f1f1f1' }
