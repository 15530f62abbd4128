import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { useGlobalFetching } from '../session/useBffAction'
import { useBasketTheme } from '../theme/BasketThemeProvider'

/** Covers a dialog with a spinner while a change by the customer is being sent. */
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
