/*
 * Shows one centred page with the number of products won, large on a yellow card, and a button
 * that hands control back through `onComplete`. It keeps no state of its own, so what it shows
 * depends on the props alone.
 */
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { exploreColors } from '../exploreColors'
import { ExploreButton } from '../products/ExploreButton'

/** How many products the best card has brought. */
export const Congrats = ({ productCount, onComplete }: CongratsProps) => (
  <ScrollView style={{ backgroundColor: exploreColors.ground }} contentContainerStyle={page}>
    <ScalableText style={[words, { fontSize: 28, fontWeight: 'bold' }]}>Boa!</ScalableText>
    <ScalableText style={[words, { fontSize: 22 }]}>Sua maior carta escolhida liberou:</ScalableText>
    <View style={card}>
      <ScalableText style={{ color: 'white', fontSize: 117, lineHeight: 130 }}>
        {productCount ?? '?'}
      </ScalableText>
      <ScalableText style={{ color: 'white', fontSize: 35 }}>Ofertas</ScalableText>
    </View>
    <ExploreButton title="Ver ofertas" onPress={onComplete} style={{ width: '60%' }} />
  </ScrollView>
)
/**
 * A null count shows as "?", while 0 would show as "0", since `??` only replaces null and
 * undefined.
 */
type CongratsProps = { productCount: number | null; onComplete: () => void }

/**
 * `flexGrow` lets short content fill the screen and sit in its middle, yet leaves taller content
 * free to scroll.
 */
const page: ViewStyle = { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }
const words: TextStyle = { color: '#333333', textAlign: 'center' }
const card: ViewStyle = {
  width: '60%',
  marginVertical: 24,
  paddingVertical: 32,
  alignItems: 'center',
  borderRadius: 10,
  backgroundColor: exploreColors.yellow,
}
