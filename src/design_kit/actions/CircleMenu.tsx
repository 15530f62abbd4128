/*
 * Draws a button that opens and closes a ring of items, with an optional veil behind them.
 * `active` alone decides what is drawn; the places come from `circlePlaces`, worked out from the
 * number of items and the circle's settings. The button, the veil and the choice of an item all
 * close the menu through `close`, so `onClose` is told in each case.
 */
import { useState } from 'react'
import { useWindowDimensions, type ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View, type ViewProps } from '../primitives/View'
import { caseOf } from '../theme/caseOf'
import { useTheme, type DesignTheme } from '../theme/theme'
import { circlePlaces } from './circlePlaces'

/** A round button that spreads its items on a circle around itself. */
export function CircleMenu(props: CircleMenuProps) {
  // The menu's own props are taken out in three steps, and what remains in `box` goes to the outer
  // view. A new prop that isn't taken out here would end up on that view.
  const { theme: given, items = [], onPress, onOpen, onClose, overlay = true, ...rest } = props
  const { reverse = true, toggleMenu = true, start = 0, radius = 60, step = 60, ...more } = rest
  const { variant = 'default', buttonText = 'Compartilhar', buttonID, buttonTitle, buttonDesc, ...box } = more
  const theme = useTheme(given)
  // Follows the window, so the veil keeps its size right after a rotation. A window 400 wide gives
  // a veil from -400 to 400 around the menu's left edge, which covers the screen wherever on it
  // that edge lies.
  const screen = useWindowDimensions()
  const [active, setActive] = useState(false)
  // Starts at the width of the round button. In the simple variant the layout of the link replaces
  // it with the link's own width.
  const [controlWidth, setControlWidth] = useState(50)
  const simple = variant === 'simple'
  const shadow = { boxShadow: theme.elevation.xs[theme.brand] }
  // A radius of 0 is replaced here: 1.5 * 50 = 75 beside the plain button, or 180 once a link 120
  // wide has been measured.
  const circle = { start, radius: radius || 1.5 * controlWidth, step, reverse }
  // With no places an item's extra style is undefined, so it stays at the top left, where the
  // button is.
  const places = toggleMenu ? circlePlaces(items.length, circle) : []

  function close() {
    setActive(false)
    onClose?.()
  }
  function toggle() {
    if (active) return close()
    setActive(true)
    onOpen?.()
  }
  // The label is handed over before the menu closes, so `onPress` runs ahead of `onClose`.
  function choose(label: string) {
    onPress?.(label)
    close()
  }
  // The round button and the link of the simple variant share these props, so either one toggles
  // the menu.
  const control = { theme, feedback: false, onPress: toggle }
  return (
    <View {...box} style={[{ zIndex: active ? 10 : 0 }, box.style]}>
      {active && overlay && (
        <View style={[veil, reach(screen)]}>
          <Touchable
            theme={theme}
            feedback={false}
            accessibilityLabel="Fechar"
            onPress={close}
            style={whole}
          />
        </View>
      )}
      {active &&
        items.map(({ svgID, svgTitle, label }, index) => (
          <View key={svgTitle} style={[item, shadow, places[index]]}>
            <Touchable
              theme={theme}
              feedback={false}
              accessibilityLabel={svgTitle}
              onPress={() => choose(label)}
            >
              <Svg theme={theme} image={svgID} width={24} height={24} />
            </Touchable>
          </View>
        ))}
      <View inline style={main}>
        <Touchable {...control} accessibilityLabel={buttonTitle ?? buttonText} accessibilityHint={buttonDesc}>
          <View style={[button, !simple && shadow]}>
            <Svg theme={theme} image={buttonID} width={27} height={27} />
          </View>
        </Touchable>
        {simple && (
          <View onLayout={({ nativeEvent }) => setControlWidth(nativeEvent.layout.width)}>
            <Touchable {...control}>
              <Text theme={theme} style={{ marginLeft: 5, fontSize: 14, textDecorationLine: 'underline' }}>
                {caseOf(theme, buttonText)}
              </Text>
            </Touchable>
          </View>
        )}
      </View>
    </View>
  )
}
type CircleMenuProps = ViewProps & {
  /**
   * `svgTitle` is both the key and the spoken label of an item, so it must be unique within the
   * list.
   */
  items?: { svgID: string; svgTitle: string; svgDesc?: string; label: string }[]
  /** Gets the label of the pressed item. */
  onPress?: (label: string) => void
  onOpen?: () => void
  onClose?: () => void
  /** Goes round counter-clockwise. */
  reverse?: boolean
  /**
   * Without the veil, a press beside the menu doesn't close it; the button and the items still do.
   */
  overlay?: boolean
  /** False leaves the items on the button. */
  toggleMenu?: boolean
  /** In degrees; 0 is straight above the button. */
  start?: number
  /** 0 takes one and a half widths of the button, or of the link where there is one. */
  radius?: number
  /** In degrees; 0 spreads the items evenly. */
  step?: number
  /** "simple" adds a link beside the button. */
  variant?: 'default' | 'simple'
  /**
   * The text of the link in the simple variant, and the spoken label of the button when there is
   * no `buttonTitle`.
   */
  buttonText?: string
  buttonID?: string
  buttonTitle?: string
  buttonDesc?: string
  theme?: DesignTheme
}

/** From wherever the menu stands, the veil covers the whole screen. */
const reach = ({ width, height }: { width: number; height: number }): ViewStyle => ({
  left: -width,
  top: -height,
  width: 2 * width,
  height: 2 * height,
})
/**
 * Layers within the menu: the veil is 1, the items 2 and the button 3. Items can thus be pressed
 * above the veil, and the button stays on top where they overlap.
 */
const veil: ViewStyle = { position: 'absolute', zIndex: 1, backgroundColor: 'rgba(0,0,0,0.5)' }
/**
 * Stretches the pressable area over the veil, so a press anywhere on it closes the menu.
 */
const whole: ViewStyle = { width: '100%', height: '100%' }
const main: ViewStyle = { zIndex: 3, alignItems: 'center', alignSelf: 'flex-start' }
const button: ViewStyle = {
  width: 50,
  height: 50,
  borderRadius: 25,
  backgroundColor: 'white',
  alignItems: 'center',
  justifyContent: 'center',
}
/**
 * An icon of 24 with a padding of 5 on each side is 34 wide; a corner radius of 20 is more than
 * half of that, so the item is round.
 */
const item: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  zIndex: 2,
  margin: 10,
  padding: 5,
  borderRadius: 20,
  backgroundColor: 'white',
}
