import { Image, Pressable, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { osName } from '../../platform/os'

/** The coloured bar of a filter screen. With a change, the way back applies it. */
export function FilterHeader({ title, changed, onBack, clearTitle, onClear }: FilterHeaderProps) {
  return (
    <View style={[bar, { backgroundColor: BrandManager.colors.primary }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={changed ? 'aplicar' : 'Voltar'}
        hitSlop={8}
        onPress={onBack}
        style={back}
      >
        {osName === 'ios' ? (
          <Image source={globalThis.assets.arrow} resizeMode="contain" style={[arrow, turned]} />
        ) : (
          <Image source={globalThis.assets.arrowBack} resizeMode="contain" style={arrow} />
        )}
        {changed && <Text style={action}>aplicar</Text>}
      </Pressable>
      <Text accessibilityRole="header" numberOfLines={1} style={heading}>
        {title}
      </Text>
      <View style={end}>
        {Boolean(clearTitle) && (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onClear}>
            <Text style={action}>{clearTitle}</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}
type FilterHeaderProps = {
  title?: string
  changed: boolean
  onBack: () => void
  clearTitle?: string
  onClear: () => void
}

const bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 12 }
const back: ViewStyle = { flexDirection: 'row', alignItems: 'center', minWidth: 96, height: 56, gap: 6 }
const end: ViewStyle = { minWidth: 96, alignItems: 'flex-end' }
const arrow: ImageStyle = { width: 24, height: 24, tintColor: 'white' }
/** The icon points forward. */
const turned: ImageStyle = { height: 18, transform: [{ rotate: '180deg' }] }
const action: TextStyle = { fontSize: 14, color: 'white' }
const heading: TextStyle = { flex: 1, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: 'white' }
