import { View } from 'react-native'
import { Iframe } from '../../design_kit'
import { useDetail } from './useDetail'

/** The seller's own text: foreign markup, which runs no scripts and whose links leave the app. */
export function ProductDescriptionScreen() {
  const { product } = useDetail()
  return (
    <View style={{ flex: 1, padding: 10, backgroundColor: 'white' }}>
      <Iframe content={product?.description || 'Sem descrição'} outside="http" />
    </View>
  )
}
