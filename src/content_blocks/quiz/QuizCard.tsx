import { ImageBackground, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { PushButton, Svg, Touchable } from '../../design_kit'
import type { QuizFace } from './readQuiz'

/** The card that a quiz starts or ends with: words over a picture, and a button at its foot. */
export function QuizCard({ face, result, onPress, onShare }: QuizCardProps) {
  const { picture, title, description, textColor, button, buttonTextColor, buttonColor } = face
  const color = { color: textColor }
  return (
    <ImageBackground source={{ uri: picture }} style={card}>
      {onShare && (
        <Touchable accessibilityLabel="Compartilhar" onPress={onShare} style={share}>
          <Svg image="icon-share" width={28} height={28} fill="#000" />
        </Touchable>
      )}
      <View style={[words, onShare && { paddingTop: 60 }]}>
        {result && <ScalableText style={[heading, color]}>{result}</ScalableText>}
        {title && (
          <ScalableText accessibilityRole="header" style={[heading, color]}>
            {title}
          </ScalableText>
        )}
        {description && <ScalableText style={[body, color]}>{description}</ScalableText>}
      </View>
      <PushButton
        look={{ Text: ScalableText, box: action, text: [body, { color: buttonTextColor }] }}
        label={button}
        accessibilityLabel={button || 'Continuar'}
        onPress={onPress}
        style={{ backgroundColor: buttonColor }}
      />
    </ImageBackground>
  )
}
type QuizCardProps = {
  face: QuizFace
  /** How many answers were right. */
  result?: string
  onPress: () => void
  /** May return a promise. */
  onShare?: () => unknown
}

const card: ViewStyle = {
  flexGrow: 1,
  alignItems: 'center',
  borderRadius: 10,
  overflow: 'hidden',
  backgroundColor: '#4e0092',
}
const share: ViewStyle = {
  position: 'absolute',
  top: 15,
  right: 15,
  zIndex: 1,
  width: 50,
  height: 50,
  borderRadius: 25,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
}
const words: ViewStyle = {
  flexGrow: 1,
  width: '80%',
  justifyContent: 'center',
  gap: 8,
  paddingVertical: 12,
}
const heading: TextStyle = { fontSize: 24, fontWeight: 'bold', textAlign: 'center' }
const body: TextStyle = { fontSize: 18, textAlign: 'center' }
const action: ViewStyle = {
  width: '95%',
  minHeight: 44,
  marginBottom: 8,
  padding: 6,
  borderRadius: 8,
}
