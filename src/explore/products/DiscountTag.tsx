import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { Svg } from '../../design_kit'

export const DiscountTag = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[tag, style]}>
    <Svg image="icon-arrow-discount" fill="#fff" width={10} height={10} />
    <ScalableText style={{ color: 'white', fontSize: 12 }}> {text}</ScalableText>
  </View>
)

const tag: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  minWidth: 50,
  height: 20,
  paddingHorizontal: 4,
  backgroundColor: '#25D00A',
}
