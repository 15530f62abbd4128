import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import { GarageSymbol } from '../../vertical_widgets'

export const GarageTitle = () => (
  <View inline style={row}>
    <GarageSymbol size={45} />
    <Text size="xxl" strong color="dark" accessibilityRole="header">
      garagem
    </Text>
  </View>
)

const row: ViewStyle = { alignItems: 'center', columnGap: 10, marginBottom: 15 }
