/*
 * Fills the screen's area with an icon, a title, a message and one or two buttons. Without props
 * it describes a failed connection; a caller replaces single parts to tell of something else, such
 * as content that doesn't exist. The second button appears only with `other`, which brings its own
 * text and handler.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Button, Svg, Text } from '../design_kit'

/** What a screen shows in place of content that could not be loaded, or that isn't there. */
export function Placeholder(props: PlaceholderProps) {
  // A default stands in only for `undefined`; an empty string is kept and shown as it is.
  const { title = 'Falha na conexão!', message = failed, action = 'tentar novamente', onRetry, other } = props
  const { icon = 'icon-error-connection' } = props
  return (
    <View style={area}>
      <View style={column}>
        <Svg image={icon} width={100} height={100} fill="primary" />
        <Text
          accessibilityRole="header"
          strong
          size="xl"
          color="dark"
          textAlign="center"
          style={[text, { marginTop: 30, marginBottom: 10 }]}
        >
          {title}
        </Text>
        <Text size="sm" textAlign="center" style={[text, { marginBottom: 40 }]}>
          {message}.
        </Text>
        <Button variant="default" size="md" extended value={action} onPress={onRetry} />
        {other && (
          <Button
            variant="fakeButton"
            size="md"
            extended
            value={other.text}
            onPress={other.onPress}
            style={{ marginTop: 12 }}
          />
        )}
      </View>
    </View>
  )
}
type PlaceholderProps = {
  icon?: string
  title?: string
  message?: string
  action?: string
  onRetry?: () => void
  /** A second way on, under the first. */
  other?: { text: string; onPress: () => void }
}

/**
 * Has no full stop at its end because the layout adds one after every message. A caller's
 * `message` must leave it out too.
 */
const failed =
  'Não foi possível carregar as informações. Verifique sua conexão com a internet e tente novamente'
const area: ViewStyle = { flex: 1, backgroundColor: 'white', alignItems: 'center', justifyContent: 'center' }
const column: ViewStyle = { width: '100%', height: '80%', alignItems: 'center', justifyContent: 'center' }
const text: TextStyle = { width: '75%' }
