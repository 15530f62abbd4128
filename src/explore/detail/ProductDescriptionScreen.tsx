import { View } from 'react-native'
import { Iframe } from '../../design_kit'
import { useDetail } from './useDetail'

/** The seller's description. It is untrusted HTML: scripts don't run, and links open outside the app. */
export function ProductDescriptionScreen() {
  const { product } = useDetail()
  return (
    <View style={{ flex: 1, padding: 10, backgroundColor: 'white' }}>
      <Iframe content={product?.description || 'Sem descrição'} outside="http" />
    </View>
  )
}
