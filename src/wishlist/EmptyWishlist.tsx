import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../brand_views'
import { BrandManager, type BrandKey } from '../core/brand'

export const EmptyWishlist = () => (
  <View style={page}>
    <Image source={assets.whishlist_placeholder} resizeMode="contain" style={{ width: 152, height: 250 }} />
    <ScalableText accessibilityRole="header" style={title}>
      {titles[BrandManager.brand]}
    </ScalableText>
    <ScalableText style={text}>
      Favorite no coração e você será notificado toda vez que seu produto favorito cair de preço!
    </ScalableText>
  </View>
)

const usual = 'Guarde aqui os produtos que você mais gostou'
const titles: Record<BrandKey, string> = {
  ovra: usual,
  teka: 'Guarde aqui os produtos que você tá in love',
  pilo: usual,
  vrun: usual,
}

const page: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 32,
  backgroundColor: 'white',
}
const title: TextStyle = {
  marginTop: 24,
  fontSize: 20,
  fontWeight: 'bold',
  textAlign: 'center',
  color: '#333',
}
const text: TextStyle = { marginTop: 12, fontSize: 16, textAlign: 'center', color: '#666' }
