/*
 * Hides its children behind a bar that reads "ver mais" or "ver menos". Whether it is open is the
 * panel's own state, which a press on the bar flips; the parent only picks the side on which the
 * content appears.
 */
import { useState, type ReactNode } from 'react'
import { LayoutAnimation, View, type ViewStyle } from 'react-native'
import { groceryTheme } from './groceryTheme'
import { SvgIcon } from './SvgIcon'
import { TrackedTouchable } from './TrackedTouchable'
import { Typography } from './Typography'

/** A panel that starts collapsed. */
export function ExpansionPanel({ children, panelPosition }: ExpansionPanelProps) {
  const [isOpen, setIsOpen] = useState(false)
  function toggle() {
    // Applies to the next layout change only, so it has to be set together with the state change
    // that causes it.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setIsOpen(!isOpen)
  }
  // Collapsing unmounts the children: whatever state they hold is lost, and they start afresh when
  // the panel opens again.
  const content = isOpen && <View>{children}</View>
  return (
    <View>
      {panelPosition === 'top' && content}
      <TrackedTouchable aria-expanded={isOpen} onPress={toggle} style={bar}>
        <Typography fontWeight="bold">{`ver ${isOpen ? 'menos' : 'mais'}`}</Typography>
        <SvgIcon icon={isOpen ? 'ICON_ARROW_UP' : 'ICON_ARROW_DOWN'} />
      </TrackedTouchable>
      <View style={divider} />
      {panelPosition === 'bottom' && content}
    </View>
  )
}
type ExpansionPanelProps = {
  children: ReactNode
  /** Whether the content is above or below the line that opens it. */
  panelPosition: 'top' | 'bottom'
}

const { colors, spacing } = groceryTheme
const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: 44,
  padding: spacing.sm,
  backgroundColor: colors.white,
}
const divider: ViewStyle = { height: 1, width: '100%', backgroundColor: colors.backgroundGrey }
