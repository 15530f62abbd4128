import { ScrollView, useWindowDimensions, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { ImageButton } from '../ImageButton'
import fechar from '../pictures/fechar.png'
import { CustomerClusterCell } from './CustomerClusterCell'
import { NoTile } from './CustomerClusterTile'
import { useProfileChoice } from './useProfileChoice'

/** The list feed's choice of profiles, from which its products are drawn. */
export function CustomerClustersOnboarding({ onClosePress }: { onClosePress?: () => void }) {
  const choice = useProfileChoice('product-feed')
  const { height } = useWindowDimensions()
  const { profiles, isChosen } = choice
  const backgroundColor = BrandManager.colors.primary
  if (choice.isLoading && !profiles.length) {
    return (
      <View style={page}>
        <LoadingSpinner />
      </View>
    )
  }
  if (!profiles.length) return <ConnectionFailureView onRetry={choice.reload} />
  return (
    <View style={page}>
      <View style={[middle, { height: Math.max(90, height * 0.15), backgroundColor }]}>
        <ScalableText style={[words, { fontSize: 18 }]}>Queremos te conhecer melhor.</ScalableText>
        <ScalableText style={[words, { fontSize: 15 }]}>
          Selecione os perfis que tem mais a ver com você.
        </ScalableText>
        <ImageButton source={fechar} label="Fechar" onPress={onClosePress} style={corner} />
      </View>
      <ScrollView contentContainerStyle={grid}>
        {profiles.map((profile) => (
          <CustomerClusterCell key={profile.name} {...profile} onPress={() => choice.toggle(profile)} />
        ))}
        {profiles.length % 2 === 1 && <NoTile />}
      </ScrollView>
      <Touchable
        style={[middle, { height: height / 10, backgroundColor }]}
        onPress={() => {
          if (isChosen) choice.confirm()
        }}
      >
        <ScalableText style={[words, { fontSize: isChosen ? 18 : 15 }]}>
          {isChosen ? 'Descobrir produtos!' : 'Selecione um ou mais perfis acima'}
        </ScalableText>
      </Touchable>
    </View>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: exploreColors.ground }
const middle: ViewStyle = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 }
const words: TextStyle = { color: 'white', textAlign: 'center' }
const corner: ViewStyle = { position: 'absolute', top: 5, left: 5 }
const grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', padding: 7.5, paddingBottom: 15 }
