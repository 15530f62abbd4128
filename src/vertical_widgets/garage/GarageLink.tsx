import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../design_kit'

/** A row that leads on. */
export function GarageLink({ children, onPress }: { children: string; onPress: () => void }) {
  return (
    <Touchable accessibilityRole="link" onPress={onPress}>
      <View inline style={row}>
        <Text size="xs" style={{ flex: 1, color: 'black' }}>
          {children}
        </Text>
        <Svg image="icon-right-arrow" width={12} height={12} fill="#666666" />
      </View>
    </Touchable>
  )
}

const row: ViewStyle = {
  alignItems: 'center',
  minWidth: 140,
  paddingVertical: 14,
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
