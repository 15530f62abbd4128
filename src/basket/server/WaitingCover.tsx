import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native'
import { useGlobalFetching } from '../session/useBffAction'
import { useBasketTheme } from '../theme/BasketThemeProvider'

/** Lies over a dialog while a step of the customer's is on its way. */
export function WaitingCover() {
  const { brandColor } = useBasketTheme()
  const { mutation: isWaiting } = useGlobalFetching()
  return (
    isWaiting && (
      <View accessibilityRole="progressbar" style={cover}>
        <ActivityIndicator color={brandColor} />
      </View>
    )
  )
}

const cover: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  backgroundColor: '#ffffffb3',
}
