import { ActivityIndicator, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Overlay, View } from '../../design_kit'
import { raised } from '../../platform/raised'

/** Covers the screen while filters are on their way. */
export function FilterLoadingOverlay({ loading, title = 'Atualizando filtros...' }: FilterLoadingProps) {
  if (!loading) return null
  return (
    <Overlay style={centred}>
      <View inline style={box}>
        <ActivityIndicator size="large" color={BrandManager.colors.loading} />
        <Text style={text}>{title}</Text>
      </View>
    </Overlay>
  )
}
type FilterLoadingProps = { loading: boolean; title?: string }

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
const box: ViewStyle = {
  width: '80%',
  height: 80,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 20,
  backgroundColor: 'white',
  borderRadius: 4,
  ...raised(10),
}
const text: TextStyle = { fontSize: 14, color: '#999' }
