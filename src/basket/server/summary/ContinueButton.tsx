import { View, type ViewStyle } from 'react-native'
import { isFetching } from '../../store/summarySelectors'
import { useBasketState } from '../../store/useBasketState'
import { BrandButton } from '../../views/BrandButton'
import { onProceedWithCart } from './handOvers'

/** The way to the checkout of a basket whose costs nobody tells. */
export const ContinueButton = () => (
  <View style={panel}>
    <BrandButton label="continuar" isLoading={isFetching(useBasketState())} onPress={onProceedWithCart} />
  </View>
)

const panel: ViewStyle = { padding: 20, paddingBottom: 0, backgroundColor: 'white' }
