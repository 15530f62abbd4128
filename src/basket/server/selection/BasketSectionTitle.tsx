/*
 * Draws a centred heading between two thin lines, which share the width that the text leaves free.
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../theme/Text'

export const BasketSectionTitle = ({ title }: { title: string }) => (
  <View style={row}>
    <View style={rule} />
    <Text accessibilityRole="header" style={text}>
      {title}
    </Text>
    <View style={rule} />
  </View>
)

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginVertical: 14 }
const rule: ViewStyle = { flex: 1, height: 1, backgroundColor: '#ccc' }
/**
 * `flexShrink` lets a long title wrap instead of pushing the lines off the row.
 */
const text = {
  flexShrink: 1,
  marginHorizontal: 10,
  fontSize: 15,
  fontWeight: 'bold',
  textAlign: 'center',
} as const
