import { Image, useWindowDimensions, View, type TextStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import type { OnboardingContent } from '../store/customerSlice'

/** A page of the tutorial: its words, over a picture where it has one. */
export function TutorialPage({ title_name, description, background_image }: TutorialPageProps) {
  const { width } = useWindowDimensions()
  const marginTop = width / 20
  return (
    <View style={{ width, flex: 1 }}>
      <ScalableText style={[title, { marginTop }]}>{title_name}</ScalableText>
      <ScalableText style={[words, { marginTop, marginHorizontal: width / 10 }]}>{description}</ScalableText>
      {background_image ? (
        <Image source={{ uri: background_image }} resizeMode="contain" style={{ flex: 1, margin: 16 }} />
      ) : null}
    </View>
  )
}
type TutorialPageProps = NonNullable<OnboardingContent['children']>[number]

const title: TextStyle = { fontSize: 22, textAlign: 'center' }
const words: TextStyle = { fontSize: 16, lineHeight: 23, color: '#666', textAlign: 'center' }
