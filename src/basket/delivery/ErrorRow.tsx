import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'

/** Says why there is no delivery, with a retry where that may help. */
export function ErrorRow({ message, onRetry }: { message: string; onRetry?: () => void }) {
  const { brandColor } = useBasketTheme()
  return (
    <View accessibilityRole="alert" style={row}>
      <View style={{ flex: 1 }}>
        <Text style={words}>{message}</Text>
        {onRetry && (
          <LoadingWrapper onPress={onRetry} style={link}>
            <Text style={{ fontSize: 14, color: brandColor }}>tentar novamente</Text>
          </LoadingWrapper>
        )}
      </View>
      <Svg image="icon-alert-warning-circle" width={20} height={20} fill="#d50000" />
    </View>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 16,
  columnGap: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { fontSize: 14, color: '#d50000' }
const link: ViewStyle = { minHeight: 40, justifyContent: 'center', alignSelf: 'flex-start' }
