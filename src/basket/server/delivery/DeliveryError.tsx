import type { TextStyle, ViewStyle } from 'react-native'
import { useBffScreen } from '../../session/useBffScreen'
import { BFF_SCREENS } from '../../bff/vocabulary'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'

/** Says that the delivery could not be loaded, with a link to reload the basket. */
export function DeliveryError() {
  const { brandColor } = useBasketTheme()
  const { refetch } = useBffScreen(BFF_SCREENS.BASKET)
  return (
    <>
      <Text style={words}>ops... ocorreu algum erro :(</Text>
      <LoadingWrapper onPress={() => void refetch()} style={link}>
        <Text style={[words, { color: brandColor }]}>tentar novamente</Text>
      </LoadingWrapper>
    </>
  )
}

const words: TextStyle = { fontSize: 14, lineHeight: 19 }
const link: ViewStyle = { minHeight: 32, justifyContent: 'center', alignSelf: 'flex-start' }
