/*
 * Lists the product's variations as radio rows and stores the one pressed. The choice goes through
 * chooseSku, which also asks for a new delivery quote, and then the screen closes. The product
 * page reads the same detail state, so nothing is handed back to it.
 */
import { Image, Pressable, ScrollView, View, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { exploreColors } from '../exploreColors'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { useExploreDispatch } from '../store/exploreStore'
import { line, row } from './cells'
import { chooseSku } from './detailActions'
import { useDetail } from './useDetail'

/** The product's variations, of which those in stock can be chosen. */
export function SKUSelectorScreen() {
  const { product, sku: chosen, location } = useDetail()
  const dispatch = useExploreDispatch()
  // Without a product the list is empty, and the table style is left out below so that no empty
  // frame is drawn.
  const skus = product?.skus ?? []
  return (
    <ScrollView
      style={{ backgroundColor: exploreColors.ground }}
      contentContainerStyle={{ paddingVertical: 30 }}
    >
      <View style={skus.length ? table : undefined}>
        {skus.map((sku, position) => {
          // Compared by value, since the chosen record needn't be one of these objects: skuOf can
          // build its own.
          const isChosen = sku.value === chosen?.value
          // The text 'false' greys the row and labels it, whereas being pressable takes exactly
          // 'true'. A variation with no stock value is therefore disabled but not labelled.
          const isSoldOut = sku.stock === 'false'
          return (
            <Pressable
              key={`${sku.value}-${position}`}
              accessibilityRole="radio"
              aria-checked={isChosen}
              disabled={sku.stock !== 'true'}
              onPress={() => {
                // chooseSku doesn't wait for the quote, so the screen closes at once and the page
                // shows the spinner meanwhile.
                dispatch(chooseSku(sku, location))
                exploreNavigation.back()
              }}
              style={[row, position < skus.length - 1 && line]}
            >
              <Image source={{ uri: sku.image }} resizeMode="contain" style={{ width: 40, height: 40 }} />
              <View style={{ flex: 1, marginHorizontal: 10 }}>
                <ScalableText style={{ color: isSoldOut ? '#aaa' : '#333' }}>{sku.name}</ScalableText>
                {isSoldOut && (
                  <ScalableText style={{ fontSize: 12, color: '#aaa' }}>Indisponível</ScalableText>
                )}
              </View>
              {!isSoldOut && (isChosen ? <Check /> : <View style={circle} />)}
            </Pressable>
          )
        })}
      </View>
    </ScrollView>
  )
}

const Check = () => (
  <Image
    source={globalThis.assets.checkmark}
    tintColor={exploreColors.green}
    style={{ width: 25, height: 25 }}
  />
)

/**
 * Hidden overflow cuts the rows' white backgrounds to the rounded corners.
 */
const table: ViewStyle = {
  marginHorizontal: 10,
  borderWidth: 1,
  borderColor: '#ddd',
  borderRadius: 3,
  overflow: 'hidden',
}
const circle: ViewStyle = { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: '#ccc' }
