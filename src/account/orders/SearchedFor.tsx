import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg, Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'

/** Shows what was searched for, and leads back to all orders. */
export const SearchedFor = ({ text, onClear }: { text: string; onClear: () => void }) => (
  <View style={row}>
    <BrandText
      content={`procurando por: ${text.length > 12 ? `${text.slice(0, 12)}...` : text}`}
      style={words}
    />
    <Touchable aria-label="limpar busca" onPress={onClear} style={cross}>
      <Svg image="icon-close" width={16} height={16} fill="#666" />
    </Touchable>
  </View>
)

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', margin: 8, marginBottom: 0 }
const words: TextStyle = { flex: 1, paddingLeft: 8, fontSize: 14, color: '#333' }
const cross: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
