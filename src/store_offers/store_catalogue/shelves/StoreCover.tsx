import { Pressable, View, type ViewStyle } from 'react-native'
import { hostOf } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { Svg } from '../../../design_kit'
import { address } from '../../../platform/address'
import { shareText } from '../../../platform/share'
import { margin } from '../parts/looks'
import { MapCover } from '../parts/MapCover'
import { OperationTimeWarning } from '../parts/OperationTimeWarning'
import { StoreCard } from '../parts/StoreCard'
import { useCatalogueSettings } from '../settings'
import { useKelmStore, type KelmStore } from '../state/KelmStore'
import type { NearbyStore } from '../state/records'
import { TrackingService } from '../tracking'

/** The store's card, with buttons to share it and to choose another store. */
export function StoreCover({ store }: { store: NearbyStore }) {
  const { navigation } = useKelmStore()
  const { siteAddress = hostOf('groupSite') } = useCatalogueSettings()
  const link = siteAddress + address`/lojas-proximas/${store.sellerId}/${store.id}`
  const share = () => void orElse('Store share error: ', undefined, () => shareText(link))
  return (
    <View style={{ paddingBottom: margin }}>
      <MapCover title={'veja as ofertas da loja\nmais perto de você'}>
        <Pressable accessibilityRole="button" accessibilityLabel="compartilhar" onPress={share} style={round}>
          <Svg image="icon-share" width={18} height={18} fill="#666" />
        </Pressable>
      </MapCover>
      <StoreCard store={store} showChangeText onPress={() => changeStore(navigation)} style={card} />
      <OperationTimeWarning style={{ margin, marginBottom: 0 }} />
    </View>
  )
}

/** Goes back to the list of stores. Without the check a double tap would go back twice. */
function changeStore(navigation: KelmStore['navigation']) {
  if (navigation.current()?.name !== 'StoreCatalogScreen') return
  navigation.back()
  TrackingService.logKelmStoreAction('ChangeStorePress')
}

const round: ViewStyle = {
  width: 36,
  height: 36,
  borderRadius: 18,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
}
const card: ViewStyle = { marginTop: -36, marginHorizontal: margin }
