/*
 * Shows a picture, a title and the rules of the card game on one scrolling page, with a button
 * below them. It stores nothing itself: the caller's `onComplete` has to record that the rules
 * were seen, or they would show again.
 */
import { Image, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { exploreColors } from '../exploreColors'
import cartas from '../pictures/cartas.png'
import { ExploreButton } from '../products/ExploreButton'

/** Explains the game of the day, once. */
export const DailyFindsOnboarding = ({ onComplete }: { onComplete: () => void }) => (
  <ScrollView style={{ backgroundColor: exploreColors.ground }} contentContainerStyle={page}>
    <View style={top}>
      <Image source={cartas} resizeMode="contain" style={{ width: '75%', height: '100%' }} />
    </View>
    <ScalableText style={title}>Achados do dia</ScalableText>
    <ScalableText style={words}>
      Você se considera uma pessoa de sorte? Então, selecione 3 cartas. A com o maior número será igual ao
      número de ofertas exclusivas pra você. Cruza os dedos de uma mão e usa a outra!
    </ScalableText>
    <ExploreButton title="Começar agora" onPress={onComplete} style={{ width: '60%' }} />
  </ScrollView>
)

/**
 * Only the horizontal axis is centred here, so the content starts at the top of the page.
 */
const page: ViewStyle = { flexGrow: 1, alignItems: 'center', paddingBottom: 24 }
/**
 * The picture takes 100% of this box's height, so the minimum of 140 also keeps the picture from
 * shrinking away on a low screen.
 */
const top: ViewStyle = {
  width: '100%',
  height: '30%',
  minHeight: 140,
  marginVertical: 24,
  alignItems: 'center',
}
const title: TextStyle = { fontSize: 24, fontWeight: 'bold', color: '#333333', textAlign: 'center' }
const words: TextStyle = {
  margin: 24,
  marginTop: 16,
  fontSize: 16,
  lineHeight: 24,
  color: '#666666',
  textAlign: 'center',
}
