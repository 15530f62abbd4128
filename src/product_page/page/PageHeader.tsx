import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../design_kit'
import { currentRoute } from '../store/navigation'
import { usePageState } from '../store/usePageState'

/** The header bar with a screen's title, for shells that show none. */
export function PageHeader({ onBack }: { onBack: () => void }) {
  const title = usePageState(({ nav }) => currentRoute(nav)?.params.title)
  return (
    <View style={bar}>
      <Touchable onPress={onBack} accessibilityRole="button" accessibilityLabel="Voltar" style={button}>
        <View style={{ transform: [{ rotate: '90deg' }] }}>
          <Svg image="icon-arrow" width={14} height={14} />
        </View>
      </Touchable>
      <Text strong numberOfLines={1} style={{ flex: 1 }}>
        {title ?? ''}
      </Text>
    </View>
  )
}

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 56,
  paddingRight: 16,
  borderBottomWidth: 1,
  borderColor: '#ddd',
  backgroundColor: 'white',
}
const button: ViewStyle = { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' }
