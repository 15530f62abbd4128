import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../design_kit'
import type { GarageContext } from './alertTexts'
import { GarageSymbol } from './GarageSymbol'

/** Invites to choose a vehicle in one line. */
export function BriefInvitation({ context, onPress }: { context: GarageContext; onPress: () => void }) {
  const [before, offer, after] = texts[context]
  return (
    <Touchable onPress={onPress}>
      <View inline style={row}>
        <GarageSymbol size={30} />
        <Text size="xs" style={{ flex: 1 }}>
          {before} <Text strong>{offer}</Text> {after}
        </Text>
        <Svg image="icon-right-arrow" width={15} height={15} fill="#666666" />
      </View>
    </Touchable>
  )
}

const texts: Record<GarageContext, [before: string, offer: string, after: string]> = {
  category: ['deseja ver', 'produtos compatíveis', 'com o seu veículo?'],
  product: ['deseja', 'ver compatibilidade', 'deste produto com seu veículo?'],
}
const row: ViewStyle = { alignItems: 'center', columnGap: 10, minHeight: 44 }
