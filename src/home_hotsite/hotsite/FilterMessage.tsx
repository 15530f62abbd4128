import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { MessageBar } from '../../content_blocks'
import { groupedNumber } from '../../core/formats'
import { osName } from '../../platform/os'
import { undoFilters } from './state/filterActions'
import { useHotsitePage, useHotsiteState, useScreenState } from './state/HotsitePageContext'

/** Confirms for a moment that filters were applied, and takes them back when asked. */
export function FilterMessage() {
  const page = useHotsitePage()
  const undoing = actions[osName === 'ios' ? 'ios' : 'android']
  const visible = useScreenState((state) => state.filterChangeMessageBarVisible)
  const { found, total } = useHotsiteState((state) => ({
    found: state.totalFilteredProducts,
    total: state.totalProducts,
  }))
  return (
    <MessageBar visible={visible} style={bar}>
      <View style={{ flex: 1 }}>
        <Text style={[text, { fontWeight: 'bold' }]}>filtros aplicados!</Text>
        <Text style={text}>
          {groupedNumber(found, 0)} produtos de {groupedNumber(total, 0)}
        </Text>
      </View>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={() => undoFilters(page)}>
        <Text style={[text, undoing.style]}>{undoing.label}</Text>
      </Pressable>
    </MessageBar>
  )
}

const actions: Record<'ios' | 'android', { label: string; style: TextStyle }> = {
  ios: { label: 'desfazer filtros', style: { textDecorationLine: 'underline' } },
  android: { label: 'DESFAZER FILTROS', style: { fontWeight: 'bold' } },
}
const bar: ViewStyle = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  left: 0,
  height: 60,
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 16,
  backgroundColor: 'rgba(0, 0, 0, 0.8)',
}
const text: TextStyle = { fontSize: 14, color: 'white' }
