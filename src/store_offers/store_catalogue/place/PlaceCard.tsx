/*
 * Sets a picture, an optional name and a text side by side inside a `SelectableCard`, which draws
 * the frame and takes the press. It keeps no state: the caller decides whether it is selected. The
 * postal code search, the device's position and the customer's addresses all use it, so their
 * places look alike.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import { ink } from '../parts/looks'
import { SelectableCard } from '../parts/SelectableCard'

/** A place to choose, with a marker in front unless another picture is given. */
export const PlaceCard = ({ name, text, lines, icon = marker, selected, onPress }: PlaceCardProps) => (
  <SelectableCard selected={selected} onPress={onPress} style={card}>
    <View style={row}>
      {icon}
      <View style={{ flex: 1, gap: 4 }}>
        {name && <Text style={heading}>{name}</Text>}
        <Text numberOfLines={lines} style={line}>
          {text}
        </Text>
      </View>
    </View>
  </SelectableCard>
)
type PlaceCardProps = {
  /** Who receives there. */
  name?: string
  text?: string
  /**
   * The most lines the text may take; without it the text wraps freely. The device's position
   * passes 2.
   */
  lines?: number
  icon?: ReactNode
  selected: boolean
  onPress: () => void
}

/**
 * One element shared by the cards, as React elements don't change. It stands in when `icon` is
 * undefined; null would leave the picture out.
 */
const marker = <Svg image="icon-map-reference2" width={24} height={24} fill="primary" />
const card: ViewStyle = { flexGrow: 0, marginHorizontal: 12, marginBottom: 12, padding: 10 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 }
const heading: TextStyle = { fontSize: 14, fontWeight: 'bold', color: ink }
const line: TextStyle = { fontSize: 14, lineHeight: 19, color: '#666' }
