import { View, type ViewStyle } from 'react-native'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'
import { Answer } from './Answer'

/** The delivery's place and, once it is known, the time, with a label that says they can be changed. */
export function PlaceAndTime({ place, time }: { place: string; time?: string }) {
  const { brandColor } = useBasketTheme()
  return (
    <View style={row}>
      <View style={column}>
        <Answer question="onde?" numberOfLines={1}>
          {place}
        </Answer>
        {time !== undefined && <Answer question="quando?">{time}</Answer>}
      </View>
      <Text style={{ fontSize: 14, lineHeight: 19, color: brandColor }}>editar</Text>
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', columnGap: 12 }
const column: ViewStyle = { flex: 1, gap: 5 }
