import type { ComponentType } from 'react'
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { osName } from '../../platform/os'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { ImageButton } from '../ImageButton'
import fechar from '../pictures/fechar.png'
import type { CustomerCluster } from '../store/records'
import { NoTile } from './ProfileTile'
import type { useProfileChoice } from './useProfileChoice'

/** The page on which profiles are chosen: a greeting, two columns of tiles, and the button that starts the feed. */
export function ProfilePage({
  choice,
  Tile,
  header,
  bar,
  onConfirm,
  onClosePress,
  confirm = 'Descobrir produtos!',
  hint = 'Selecione um ou mais perfis acima',
  ...texts
}: ProfilePageProps) {
  const { profiles, isChosen } = choice
  if (!profiles.length) {
    return (
      <View style={page}>
        {choice.isLoading ? <LoadingSpinner /> : <ConnectionFailureView onRetry={choice.reload} />}
        <ImageButton source={fechar} tintColor="gray" label="Fechar" onPress={onClosePress} style={corner} />
      </View>
    )
  }
  return (
    <View style={page}>
      <View style={[middle, header]}>
        <ScalableText style={[words, { fontSize: texts.greetingSize }]}>{texts.greeting}</ScalableText>
        <ScalableText style={[words, { marginTop: 4, fontSize: 15 }]}>{texts.request}</ScalableText>
        <ImageButton source={fechar} label="Fechar" onPress={onClosePress} style={corner} />
      </View>
      <ScrollView contentContainerStyle={grid}>
        {profiles.map((profile) => (
          <Tile key={profile.name} {...profile} onPress={() => choice.toggle(profile)} />
        ))}
        {profiles.length % 2 === 1 && <NoTile />}
      </ScrollView>
      <Touchable style={[middle, bar]} onPress={() => isChosen && onConfirm()}>
        <ScalableText style={[words, { fontSize: 18 }, !isChosen && texts.hintStyle]}>
          {isChosen ? confirm : hint}
        </ScalableText>
      </Touchable>
    </View>
  )
}
type ProfilePageProps = {
  choice: ReturnType<typeof useProfileChoice>
  Tile: ComponentType<CustomerCluster & { onPress: () => void }>
  greeting: string
  greetingSize: number
  request: string
  header: ViewStyle
  bar: ViewStyle
  /** The label of the button that confirms, and the text in its place while no profile is chosen. */
  confirm?: string
  hint?: string
  hintStyle: TextStyle
  onConfirm: () => void
  onClosePress?: () => void
}

const page: ViewStyle = { flex: 1, backgroundColor: exploreColors.ground }
const middle: ViewStyle = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 }
const words: TextStyle = { color: 'white', textAlign: 'center' }
const corner: ViewStyle = { position: 'absolute', top: osName === 'ios' ? 20 : 5, left: 5 }
const grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', padding: 7.5, paddingBottom: 15 }
