import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { action, ink, margin } from '../parts/looks'
import { MapCover } from '../parts/MapCover'
import { useKelmStore, type KelmStore } from '../state/KelmStore'
import { TrackingService } from '../tracking'

/** The place that the listed stores are near. A press leads to the choice of another place. */
export function StoreLocationCover({ categoryName = 'lojas', location }: StoreLocationCoverProps) {
  const { navigation } = useKelmStore()
  return (
    <View>
      <MapCover title={'veja as lojas mais\nperto de você'} />
      <ElevatedCard style={card} onPress={() => changePlace(navigation)}>
        <Text style={small}>{`você está vendo ${categoryName} perto de:`}</Text>
        <View style={row}>
          <Text numberOfLines={2} style={place}>
            {location}
          </Text>
          <Text style={action}>trocar</Text>
        </View>
      </ElevatedCard>
    </View>
  )
}
type StoreLocationCoverProps = {
  /** What the list shows, such as "Livrarias". */
  categoryName?: string
  location?: string
}

/** Leads to the choice of another place. */
export function changePlace(navigation: KelmStore['navigation']) {
  navigation.navigate('SelectAddressScreen')
  TrackingService.logKelmStoreAction('ChangeAddressPress')
}

const small: TextStyle = { fontSize: 12, color: '#666' }
const card: ViewStyle = { flexGrow: 0, marginTop: -36, marginHorizontal: margin, padding: 12 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 }
const place: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: ink }
