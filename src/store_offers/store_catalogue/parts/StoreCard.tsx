/*
 * Draws one store as a card with its picture, name, distance, address and hours. The whole card
 * takes the press and hands the full store back, so a caller needs no lookup by id. `Hours` gets
 * the store's fields and derives from its two times whether the store is open.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { NearbyStore } from '../../../core/api'
import { Image } from '../../../design_kit'
import { action, ink } from './looks'
import { SelectableCard } from './SelectableCard'

/** A store with its distance and hours. */
export function StoreCard({ store, selected, showChangeText, style, onPress }: StoreCardProps) {
  const { id, image, name, distance, address } = store
  // Without an id a store can't be told from others: in the carousel a missing id would equal the
  // missing id of "nothing selected", and the card would look chosen.
  if (!id) return null
  return (
    <SelectableCard selected={selected} onPress={() => onPress?.(store)} style={[card, style]}>
      <View style={row}>
        {image && <Image src={image} width={56} height={56} />}
        <View style={{ flex: 1, gap: 4 }}>
          <View style={line}>
            <Text numberOfLines={1} style={heading}>
              {name}
            </Text>
            {distance && <Text style={text}>{`${distance.value}${distance.unit}`}</Text>}
          </View>
          <Text numberOfLines={2} style={text}>
            {address}
          </Text>
          <View style={line}>
            <Hours {...store} />
            {showChangeText && <Text style={action}>trocar</Text>}
          </View>
        </View>
      </View>
    </SelectableCard>
  )
}
type StoreCardProps = {
  store: NearbyStore
  selected?: boolean
  /** Shows "trocar", for a card that leads to the other stores. */
  showChangeText?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * May be left out; a press then does nothing.
   */
  onPress?: (store: NearbyStore) => void
}

/** A store with a closing time is open now. */
const Hours = ({ nextOpening, nextClosing }: NearbyStore) => (
  <Text style={[text, { flex: 1 }]}>
    {(nextClosing || nextOpening) && (
      <Text style={nextClosing ? open : closed}>{nextClosing ? 'Aberto' : 'Fechado'}</Text>
    )}
    {nextOpening && ` - Abre às ${nextOpening}`}
    {nextClosing && ` - Fecha às ${nextClosing}`}
  </Text>
)

const card: ViewStyle = { flexGrow: 0, padding: 10 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12 }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
/**
 * The name takes the free width and is cut to one line, so a long one can't push the distance out
 * of the card.
 */
const heading: TextStyle = { flex: 1, fontSize: 14, fontWeight: 'bold', color: ink }
const text: TextStyle = { fontSize: 12, lineHeight: 16, color: '#666' }
/**
 * Only the colour is set, as the nested text inherits its size from the line around it. A
 * `nextClosing` of "22:00" gives "Aberto - Fecha às 22:00"; a `nextOpening` of "09:00" alone gives
 * "Fechado - Abre às 09:00". With neither the line is empty but keeps its width, so "trocar" stays
 * at the right.
 */
const open: TextStyle = { color: '#37811b' }
const closed: TextStyle = { color: '#d0021b' }
