import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ElevatedCard } from '../../../content_blocks'
import { BrandManager } from '../../../core/brand'

/** A card to choose; the chosen one has a frame. */
export function SelectableCard(props: SelectableCardProps) {
  const { selected, selectedColor = BrandManager.colors.primary, style, onPress, children } = props
  // The others have a white frame, so that nothing moves.
  const frame = { borderWidth: 2, borderColor: selected ? selectedColor : 'white' }
  return (
    <ElevatedCard onPress={onPress} style={[frame, style]}>
      {children}
    </ElevatedCard>
  )
}
type SelectableCardProps = {
  selected?: boolean
  selectedColor?: string
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  children?: ReactNode
}
