/*
 * Draws the card of one step: its numbered heading, its hint, a row of at most three products and
 * a button for the whole step. Presses on products and on the button share one function, which
 * gets the product's own link or that of the step.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { PushButton, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { ElevatedCard } from '../../media/ElevatedCard'
import { ProductPicture } from '../../parts/ProductPicture'

/** One step's advice, its first three products, and the way to all of them. */
export function StepCard({ step, index }: { step: PublishedItem; index: number }) {
  const open = useOpener()
  // The title is put into longer strings, where a missing one would read 'undefined'; hint and
  // link may stay undefined.
  const { titleItem = '', hint, urlTarget } = textsOf(step)
  const { colors, font } = BrandManager
  // Three products take three quarters of the screen, and the rest is left for paddings and gaps:
  // at a width of 360 each is 90 wide.
  const side = screenWidth() / 4
  // An empty or missing link calls the opener with undefined instead of an object without a
  // target.
  const go = (deeplink?: string) => open(deeplink ? { deeplink } : undefined)
  return (
    <ElevatedCard style={card}>
      <Text
        accessibilityRole="header"
        style={[heading, { fontSize: font.size.lg }]}
      >{`etapa ${index + 1}: ${titleItem}`}</Text>
      <Text style={{ fontSize: font.size.sm, color: '#666' }}>{hint}</Text>
      <Text style={[heading, { fontSize: font.size.md }]}>produto ideal para cada etapa</Text>
      <View style={[products, { minHeight: side + 40 }]}>
        {(step.children ?? []).slice(0, 3).map((product, place) => {
          const { productName, productImageUrl, productUrl } = textsOf(product)
          return (
            <Touchable key={place} onPress={() => go(productUrl)} style={{ width: side }}>
              <ProductPicture image={productImageUrl} style={{ width: side, height: side }} />
              <Text numberOfLines={2} style={[name, { fontSize: font.size.xs }]}>
                {productName}
              </Text>
            </Touchable>
          )
        })}
      </View>
      <PushButton
        look={{ Text, box, text: [words, { fontSize: font.size.sm, color: colors.primary }] }}
        label={`ver produtos para ${titleItem}`}
        onPress={() => go(urlTarget)}
        style={{ borderColor: colors.primary }}
      />
    </ElevatedCard>
  )
}

/** Its shadow ends at the edge of the slide. */
const card: ViewStyle = { padding: 12, gap: 8, borderWidth: 1, borderColor: '#e5e5e5' }
const heading: TextStyle = { fontWeight: 'bold', color: '#333' }
/**
 * Two products stand at the two ends, a single one at the start. The least height set while
 * drawing holds the row open even without products.
 */
const products: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between' }
/**
 * Two lines of 16 and the margin make 36, which fits into the 40 that the row keeps below the
 * pictures.
 */
const name: TextStyle = { marginTop: 4, lineHeight: 16, textAlign: 'center', color: '#666' }
/**
 * The border's colour is the brand's, so the button adds it while drawing.
 */
const box: ViewStyle = { padding: 12, borderWidth: 1, borderRadius: 4 }
const words: TextStyle = { fontWeight: 'bold', textAlign: 'center' }
