/*
 * Draws placeholders for content that loads: a product with its picture, lines of words, and a
 * button.
 */
import { View } from 'react-native'
import { ShimmerLine } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Lines without blocks rely on the component's default. The two pairs for words, 15 with 74 and 20
 * with 69, both add up to 89.
 */
export const specimens: Specimens = {
  'a product that loads': (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <ShimmerLine height={80} style={{ width: 80 }} />
      <View style={{ flex: 1, justifyContent: 'center', gap: 12 }}>
        <ShimmerLine height={14} blocks={[30]} />
        <ShimmerLine height={14} />
        <ShimmerLine height={14} blocks={[40]} />
      </View>
    </View>
  ),
  'lines of words': (
    <View style={{ gap: 8 }}>
      <ShimmerLine blocks={[15, 74]} />
      <ShimmerLine blocks={[20, 69]} />
    </View>
  ),
  'a button': <ShimmerLine height={45} style={{ borderRadius: 4 }} />,
}
