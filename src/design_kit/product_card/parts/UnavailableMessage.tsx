import { View } from 'react-native'
import { Text } from '../../primitives/Text'
import { spaceOf } from '../../theme/spacingStyle'
import { useTheme } from '../../theme/theme'

/** Takes the place of the price when the product is sold out. */
export function UnavailableMessage({ children }: { children?: string }) {
  const theme = useTheme()
  const backgroundColor = theme.color.grey.lighter[theme.brand]
  return (
    <View style={{ marginVertical: 10, padding: spaceOf(theme, 'sm'), backgroundColor }}>
      <Text size="xs">{children}</Text>
    </View>
  )
}
