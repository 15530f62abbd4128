import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { FullDialog } from '../../design_kit'
import { ExploreButton } from '../products/ExploreButton'
import { explanationOf, isAboutBooks } from './guidanceTexts'
import type { Way } from './TinderCard'

/** Explains what a like or a dislike does. */
export function LikeOnboardingModal({ way, sitePage = '', onComplete }: LikeOnboardingModalProps) {
  const [title, text] = explanationOf(sitePage, way)
  const { livroLike, [way]: sign } = globalThis.assets
  return (
    <FullDialog aria-label={title} transparent onClose={onComplete}>
      <View style={veil}>
        <View style={box}>
          <View style={circle}>
            <Image
              source={way === 'like' && isAboutBooks(sitePage) ? livroLike : sign}
              style={{ width: 75, height: 75 }}
            />
          </View>
          <ScalableText style={heading}>{title}</ScalableText>
          <ScalableText style={words}>{text}</ScalableText>
          <ExploreButton title="OK, entendi" onPress={onComplete} style={{ width: '70%' }} />
        </View>
      </View>
    </FullDialog>
  )
}
type LikeOnboardingModalProps = { way: Way; sitePage?: string; onComplete: () => void }

const veil: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0,0,0,0.7)',
}
const box: ViewStyle = {
  width: '90%',
  maxWidth: 480,
  alignItems: 'center',
  padding: 20,
  borderRadius: 10,
  backgroundColor: 'white',
}
const circle: ViewStyle = {
  width: 100,
  height: 100,
  borderRadius: 50,
  borderWidth: 1,
  borderColor: '#ddd',
  alignItems: 'center',
  justifyContent: 'center',
}
const heading: TextStyle = { marginTop: 16, color: '#666666', fontSize: 20, fontWeight: 'bold' }
const words: TextStyle = {
  marginVertical: 16,
  color: '#666666',
  fontSize: 16,
  lineHeight: 22,
  textAlign: 'center',
}
