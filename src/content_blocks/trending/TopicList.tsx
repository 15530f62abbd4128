/*
 * Lists topics as cards: those with a `slot` can be pressed and hand it to `onPress`, the others
 * are faded and only to be read. The button at the foot flips `isWhole`, which lets the faded
 * cards in or out and changes the button's own words and arrow.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'
import type { Topic } from './topics'

/** The ranking in words: the topics at the top lead to their products, the others show when the customer asks for them. */
export function TopicList({ topics, backgroundColor, onPress }: TopicListProps) {
  const [isWhole, setWhole] = useState(false)
  // A topic without text is left out in both states. Of a topic with a slot, one without and one
  // with no text, the first shows at the start and the first two once the list is whole. The texts
  // become the keys below, so no two shown may be equal.
  const shown = topics.filter(({ text, slot }) => text && (slot || isWhole))
  return (
    <View style={{ padding: 5, backgroundColor }}>
      {shown.map(({ text, slot }) =>
        slot ? (
          <Touchable key={text} onPress={() => onPress(slot)} style={card}>
            <Words text={text} />
            <Svg image="icon-arrow-discount" rotate={180} width={20} height={20} fill="green" />
          </Touchable>
        ) : (
          <View key={text} style={[card, { opacity: 0.7 }]}>
            <Words text={text} />
            <Svg image="icon-arrow-discount" width={20} height={20} fill="red" />
          </View>
        ),
      )}
      <Touchable onPress={() => setWhole(!isWhole)} style={more}>
        <Text style={{ color: 'white', fontSize: BrandManager.font.size.md }}>
          {isWhole ? 'Mostrar menos' : 'Veja mais assuntos'}
        </Text>
        <Svg image="icon-arrow" rotate={isWhole ? 180 : 0} width={15} height={15} fill="white" />
      </Touchable>
    </View>
  )
}
type TopicListProps = { topics: Topic[]; backgroundColor?: string; onPress: (slot: string) => void }

const Words = ({ text }: { text: string }) => (
  <Text
    numberOfLines={2}
    style={[words, { color: BrandManager.colors.darkerGray, fontSize: BrandManager.font.size.md }]}
  >
    {text}
  </Text>
)

/**
 * The base of `card` and `more`, which spread it first so that what they set themselves wins.
 */
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 60, margin: 10, gap: 10 }
const card: ViewStyle = {
  ...row,
  justifyContent: 'space-between',
  paddingHorizontal: 15,
  borderRadius: 4,
  backgroundColor: 'white',
}
const more: ViewStyle = {
  ...row,
  justifyContent: 'center',
  borderWidth: 2,
  borderColor: 'white',
  borderRadius: 30,
}
/**
 * Takes the width that the arrow leaves, so a long text wraps, and is cut after two lines, instead
 * of pushing the arrow out.
 */
const words: TextStyle = { flex: 1 }
