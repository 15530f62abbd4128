/*
 * Draws a centred column of picture, title, message and button, and leaves the retrying to the
 * caller's onRetry. The picture is the caller's, else the one among the shell's global assets,
 * else a drawn icon. The button differs by platform: on iOS it has a border in the brand's colour,
 * elsewhere a refresh picture before its label.
 */
import { Image, View, type ImageSourcePropType, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../brand_views'
import { BrandManager } from '../core/brand'
import { PushButton, Svg } from '../design_kit'
import { osName } from '../platform/os'

/** Shown in place of content that is missing or failed to load, with a button to retry or go on. */
export function ConnectionFailureView(props: ConnectionFailureViewProps) {
  // The defaults stand in for undefined alone; an empty title stays empty.
  const { title = 'Falha na conexão', message = offline, retryText = 'Tentar novamente', onRetry } = props
  // Not every brand has a picture of its own for this.
  const image = props.image ?? globalThis.assets.binoculos
  // Read while rendering, not when the module loads, so the styles below that need the brand's
  // colour get it in the markup.
  const { primary } = BrandManager.colors
  return (
    <View style={area}>
      <View style={column}>
        {image ? (
          <Image source={image} resizeMode="contain" style={{ width: 90, height: 100 }} />
        ) : (
          <Svg image="icon-error-connection" width={90} height={100} fill="primary" />
        )}
        <ScalableText style={heading}>{title}</ScalableText>
        <ScalableText style={words}>{message}.</ScalableText>
        <PushButton
          look={{ Text: ScalableText, box: retry, text: { fontSize: 20, color: primary } }}
          label={retryText}
          before={
            osName !== 'ios' && (
              <Image
                source={globalThis.assets.refresh}
                tintColor={primary}
                style={{ width: 25, height: 25 }}
              />
            )
          }
          onPress={onRetry}
          style={osName === 'ios' && { ...box, borderColor: primary }}
        />
      </View>
    </View>
  )
}
type ConnectionFailureViewProps = {
  image?: ImageSourcePropType
  title?: string
  /** Without a full stop, which is added. */
  message?: string
  /**
   * To be set where the button leads on instead of trying again.
   */
  retryText?: string
  /**
   * The button is put in whether or not this is given.
   */
  onRetry?: () => void
}

/**
 * Has no full stop of its own, since the view adds one to every message.
 */
const offline = 'Não foi possível conectar ao Quilmo. Por favor, verifique sua conexão com a internet'
const area: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
/**
 * The percentages are of the area around it, which fills its parent.
 */
const column: ViewStyle = { width: '75%', height: '80%', alignItems: 'center', justifyContent: 'center' }
const heading: TextStyle = { marginTop: 20, color: '#999999', fontSize: 26, textAlign: 'center' }
const words: TextStyle = {
  marginVertical: 16,
  color: '#666666',
  fontSize: 16,
  lineHeight: 25,
  textAlign: 'center',
}
const retry: ViewStyle = { flexDirection: 'row', gap: 8, padding: 10 }
/**
 * The iOS frame without its colour, which depends on the brand and is added on use.
 */
const box: ViewStyle = { borderWidth: 1, borderRadius: 10 }
