/*
 * Draws the two headers a dialog can have, one for a sheet and one for a page over the screen.
 * They take the same props, so the dialog can swap one for the other, and both only report a press
 * through onHide; hiding is up to the owner. Each is pressable over its whole area, with an icon
 * to show it.
 */
import type { ReactNode } from 'react'
import { Pressable, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import type { Theme } from '../theme/theme'

/** The title of a sheet with a cross in its corner; a press anywhere on it closes the sheet. */
export function ModalHeader({ theme, title, onHide }: ModalHeaderProps) {
  // The whole header is a single button to a screen reader, so its label carries the title:
  // "Fechar: Parcelas", or just "Fechar" without one.
  return (
    <Touchable theme={theme} accessibilityLabel={title ? `Fechar: ${title}` : 'Fechar'} onPress={onHide}>
      <View inline style={header}>
        {Boolean(title) && (
          <Text theme={theme} strong style={heading}>
            {title}
          </Text>
        )}
        <View style={[mark, corner]}>
          <Svg
            theme={theme}
            image="icon-close"
            width={15}
            height={15}
            fill={theme.color.grey.dark[theme.brand]}
          />
        </View>
      </View>
    </Touchable>
  )
}

/** The coloured bar of a page that lies over the screen: a press on it leads back. */
export function NavigationHeader({ theme, title, rightOption, onHide }: ModalHeaderProps) {
  const { color, brand, looks } = theme
  const { height, ground } = looks.navigationBar
  // A brand without a ground of its own gets its primary colour.
  const look = { paddingVertical: height, backgroundColor: ground[brand] ?? color.primary[brand] }
  // The bar takes presses but stays out of the reach of screen readers and the keyboard. As an
  // accessible element it would swallow its children; this way the back button, the title and the
  // option are each found on their own.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onHide} style={[bar, look]}>
      <Pressable accessibilityRole="button" accessibilityLabel="Voltar" onPress={onHide} style={mark}>
        <Svg theme={theme} image="icon-arrow-discount" rotate={90} width={15} height={15} fill="white" />
      </Pressable>
      <Text theme={theme} accessibilityRole="header" strong numberOfLines={1} style={pageTitle}>
        {title}
      </Text>
      {typeof rightOption === 'function' && <View style={{ flexShrink: 0 }}>{rightOption()}</View>}
    </Pressable>
  )
}
type ModalHeaderProps = {
  theme: Theme
  title?: string
  /**
   * Only the navigation bar draws it.
   */
  rightOption?: () => ReactNode
  onHide: () => void
}

const header: ViewStyle = { paddingTop: 25, paddingHorizontal: 10, paddingBottom: 20 }
/**
 * The padding on the right keeps a long title clear of the cross, which is positioned over the
 * header.
 */
const heading: TextStyle = { fontSize: 18, paddingRight: 30 }
const mark: ViewStyle = { width: '10%', alignItems: 'center', paddingVertical: 5, paddingHorizontal: 10 }
const corner: ViewStyle = { position: 'absolute', top: 5, right: 0 }
const bar: ViewStyle = {
  zIndex: 20,
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'flex-start',
  paddingHorizontal: 10,
}
/**
 * Fills the room between arrow and option, which pushes the option to the far end.
 */
const pageTitle: TextStyle = { flex: 1, paddingHorizontal: 10, color: 'white', fontSize: 18 }
