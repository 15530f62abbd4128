import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { useGlobalFetching } from '../session/useBffAction'
import { useBasketTheme } from '../theme/BasketThemeProvider'

/** Lies over a dialog while a step of the customer's is on its way. */
export function WaitingCover() {
  const { brandColor } = useBasketTheme()
  const { mutation: isWaiting } = useGlobalFetching()
  return (
    isWaiting && (
      <View style={cover}>
        <Loading color={brandColor} />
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
