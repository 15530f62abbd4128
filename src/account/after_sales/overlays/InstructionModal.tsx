/*
 * Lays a page over the whole of its parent, with a close button and a header in a bar and a
 * scrolling card with the explanation below. The three texts come from the shared after-sales
 * state, but whether the page is shown is up to whoever mounts it. The close button and the back
 * key both end in the `closeModal` it was given.
 */
import { ScrollView, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { useBackKey } from '../../../core/shell'
import { Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { FormCard } from '../steps/FormCard'
import { useAfterSales } from '../useAfterSales'

/** Covers the form once the request was accepted, and explains the next steps. */
export function InstructionModal({ closeModal }: { closeModal: () => void }) {
  const { header, title, body } = useAfterSales().instructionModal
  useBackKey(closeModal)
  return (
    <View style={[StyleSheet.absoluteFill, page]}>
      <View style={[bar, { backgroundColor: BrandManager.colors.primary }]}>
        <Touchable aria-label="fechar" onPress={closeModal} style={side}>
          <Svg image="icon-close" width={18} height={18} fill="#fff" />
        </Touchable>
        <BrandText accessibilityRole="header" content={header} fontType="bold" style={heading} />
        <View style={side} />
      </View>
      <ScrollView contentContainerStyle={content}>
        <FormCard>
          <BrandText content={title} fontType="bold" style={large} />
          <BrandText content={body} style={text} />
        </FormCard>
      </ScrollView>
    </View>
  )
}

/**
 * `absoluteFill` only positions the page. Without this colour the form would show through around
 * the card.
 */
const page: ViewStyle = { backgroundColor: '#ededed' }
const bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', minHeight: 56 }
/**
 * Used twice, for the close button and for an empty view on the right. With flex 1 on each side
 * and 4 for the heading, a bar 360 wide splits into 60, 240 and 60, which keeps the heading
 * centred.
 */
const side: ViewStyle = { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' }
const heading: TextStyle = { flex: 4, fontSize: 16, lineHeight: 21, color: '#fff', textAlign: 'center' }
const content: ViewStyle = { padding: 8 }
const large: TextStyle = { fontSize: 22, lineHeight: 28, color: '#333', textAlign: 'center' }
const text: TextStyle = { fontSize: 15, lineHeight: 22, color: '#333', textAlign: 'center' }
