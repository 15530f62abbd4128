import { View, type ViewStyle } from 'react-native'
import { useGlobalFetching } from '../../session/useBffAction'
import { BrandButton } from '../../views/BrandButton'
import { onProceedWithCart } from './handOvers'

/** The button to the checkout for a basket whose costs are unknown. */
export const ContinueButton = () => (
  <View style={panel}>
    <BrandButton label="continuar" isLoading={useGlobalFetching().all} onPress={onProceedWithCart} />
  </View>
)

const panel: ViewStyle = { padding: 20, paddingBottom: 0, backgroundColor: 'white' }
