import { View, type TextStyle, type ViewStyle } from 'react-native'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** Where the order goes and when it arrives, with a word that both can be changed. */
export function PlaceAndTime({ place, time }: { place: string; time: string }) {
  const { brandColor } = useBasketTheme()
  return (
    <View style={row}>
      <View style={column}>
        <Pair label="onde?" words={place} numberOfLines={1} />
        <Pair label="quando?" words={time} />
      </View>
      <Text style={[words, { color: brandColor }]}>editar</Text>
    </View>
  )
}

const Pair = ({ label, words: told, numberOfLines }: PairProps) => (
  <View style={pair}>
    <Text style={words}>{label}</Text>
    <Text numberOfLines={numberOfLines} style={[words, value]}>
      {told}
    </Text>
  </View>
)
type PairProps = { label: string; words: string; numberOfLines?: number }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 12 }
const column: ViewStyle = { flex: 1, gap: 5 }
const pair: ViewStyle = { flexDirection: 'row', columnGap: 5 }
const words: TextStyle = { fontSize: 14, lineHeight: 19 }
const value: TextStyle = { flex: 1, color: '#333333' }
