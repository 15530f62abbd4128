/*
 * Draws a centred icon, title, message and button for a list that has nothing to show. It knows
 * neither the cause nor how to recover: the caller gives both, and without texts of its own it
 * speaks of a failed connection.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Button, Svg } from '../../../design_kit'
import { ink } from './looks'

/** Tells why a list is empty, with a button to retry or to choose something else. */
export const StoreConnectionError = (props: StoreConnectionErrorProps) => {
  // Each text has its own default. A caller that passes just a `title` still gets the message
  // about the connection and "tentar novamente", so another cause needs all three texts.
  const { title = 'Falha na conexão!', message = notLoaded, retryText = 'tentar novamente', onRetry } = props
  return (
    <View style={column}>
      <View style={square}>
        <Svg image="icon-error-connection" width={56} height={56} fill="white" />
      </View>
      <Text style={heading}>{title}</Text>
      <Text style={text}>{message}</Text>
      <Button variant="default" value={retryText} onPress={onRetry} style={{ marginTop: 12 }} />
    </View>
  )
}
type StoreConnectionErrorProps = {
  title?: string
  message?: string
  retryText?: string
  /**
   * Required, since the button is drawn whatever the cause. The postal code search passes the
   * `reload` of its load here.
   */
  onRetry: () => void
}

const notLoaded =
  'Não foi possível carregar as informações. Verifique sua conexão com a internet e tente novamente'
const column: ViewStyle = { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 36 }
const square: ViewStyle = {
  width: 96,
  height: 96,
  borderRadius: 4,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#ccc',
}
const heading: TextStyle = { fontSize: 18, fontWeight: 'bold', color: ink, textAlign: 'center' }
const text: TextStyle = { fontSize: 14, lineHeight: 20, color: '#666', textAlign: 'center' }
