import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { ImageButton } from '../ImageButton'
import fechar from '../pictures/fechar.png'
import { CustomerClusterTile, NoTile } from './CustomerClusterTile'
import { useProfileChoice } from './useProfileChoice'

/** The swipe game's choice of profiles, from which its products are drawn. */
export function CustomerClustersPicker({ onClosePress }: { onClosePress: () => void }) {
  const choice = useProfileChoice('tinder-worlds')
  const { profiles, isChosen } = choice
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
      <View style={header}>
        <ScalableText style={greeting}>Queremos te conhecer melhor</ScalableText>
        <ScalableText style={request}>Selecione os perfis que tem mais a ver com você</ScalableText>
        <ImageButton source={fechar} label="Fechar" onPress={onClosePress} style={corner} />
      </View>
      <ScrollView contentContainerStyle={grid}>
        {profiles.map((profile) => (
          <CustomerClusterTile key={profile.name} {...profile} onPress={() => choice.toggle(profile)} />
        ))}
        {profiles.length % 2 === 1 && <NoTile />}
      </ScrollView>
      <Touchable
        style={bar}
        onPress={() => {
          if (!isChosen) return
          if (choice.isChanged) choice.confirm()
          else onClosePress()
        }}
      >
        <ScalableText style={{ fontSize: 18, color: isChosen ? 'white' : '#AAE4FA' }}>
          {isChosen ? 'Descobrir produtos!' : 'Selecione um ou mais perfis acima'}
        </ScalableText>
      </Touchable>
    </View>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: exploreColors.ground }
const header: ViewStyle = {
  height: 130,
  paddingHorizontal: 16,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: exploreColors.darkBlue,
}
const greeting: TextStyle = { color: 'white', fontSize: 22, textAlign: 'center' }
const request: TextStyle = { marginTop: 6, color: 'white', fontSize: 15, textAlign: 'center' }
const corner: ViewStyle = { position: 'absolute', top: 5, left: 5 }
const grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', padding: 7.5, paddingBottom: 15 }
const bar: ViewStyle = {
  height: 60,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: exploreColors.blue,
}
