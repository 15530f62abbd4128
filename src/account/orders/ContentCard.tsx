import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'

/** A notice above the orders, which the customer can close. */
export const ContentCard = ({ content, onClose }: ContentCardProps) => (
  <View style={card}>
    <BrandText content={content} fontType="bold" style={text} />
    <Touchable aria-label="fechar aviso" onPress={onClose} style={cross}>
      <Text style={mark}>x</Text>
    </Touchable>
  </View>
)
type ContentCardProps = { content?: string; onClose: () => void }

const card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  marginHorizontal: 8,
  marginTop: 8,
  paddingLeft: 12,
  borderRadius: 4,
  backgroundColor: '#FAF1C8',
}
const text: TextStyle = { flex: 1, paddingVertical: 12, fontSize: 13, lineHeight: 18, color: '#333' }
const cross: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
const mark: TextStyle = { fontSize: 18, color: '#666' }
