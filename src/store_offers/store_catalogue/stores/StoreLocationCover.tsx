import { Image, ImageBackground, Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { useOpener } from '../../../core/links'
import { catalogueNavigation } from '../navigation'
import { action, ink, margin } from '../parts/looks'
import { useCatalogueSettings } from '../settings'
import { TrackingService } from '../tracking'

/** Near which place the stores of a list are; a press leads to the choice of another. */
export function StoreLocationCover({ categoryName = 'lojas', location }: StoreLocationCoverProps) {
  const { rulesDeeplink } = useCatalogueSettings()
  const open = useOpener()
  function showRules(deeplink: string) {
    open({ deeplink })
    TrackingService.logKelmStoreAction('RulesButtonPress')
  }
  return (
    <View>
      <ImageBackground source={globalThis.assets.kelmstore_map} resizeMode="cover" style={cover}>
        <Image source={globalThis.assets.iconStore} style={{ width: 40, height: 40 }} />
        <Text style={heading}>{'veja as lojas mais\nperto de você'}</Text>
        {rulesDeeplink && (
          <Pressable accessibilityRole="button" style={rules} onPress={() => showRules(rulesDeeplink)}>
            <Text style={small}>regras</Text>
          </Pressable>
        )}
      </ImageBackground>
      <ElevatedCard style={card} onPress={changePlace}>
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
  /** What the list holds. */
  categoryName?: string
  location?: string
}

/** Leads to the choice of another place. */
export function changePlace() {
  catalogueNavigation.navigate('SelectAddressScreen')
  TrackingService.logKelmStoreAction('ChangeAddressPress')
}

const cover: ViewStyle = {
  height: 136,
  paddingBottom: 46,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
}
const heading: TextStyle = { flex: 1, fontSize: 16, lineHeight: 21, fontWeight: 'bold', color: ink }
const rules: ViewStyle = {
  alignSelf: 'flex-start',
  marginTop: 12,
  paddingVertical: 8,
  paddingHorizontal: 14,
  borderRadius: 4,
  backgroundColor: 'white',
}
const small: TextStyle = { fontSize: 12, color: '#666' }
const card: ViewStyle = { flexGrow: 0, marginTop: -36, marginHorizontal: margin, padding: 12 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 }
const place: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: ink }
