import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'

export function EmptyInbox() {
  return (
    <View style={centred}>
      <Image source={assets.noMessage} style={picture} />
      <Text style={text}>Você ainda não tem mensagens!</Text>
    </View>
  )
}

const centred: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const picture: ImageStyle = { width: 100, height: 100, tintColor: '#999' }
const text: TextStyle = { marginTop: 16, fontSize: 16, color: '#666' }
