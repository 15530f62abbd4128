/*
 * Lets the customer agree to lose the sold-out products before paying. The button asks the back
 * end to remove them, and only when that succeeds does the dialog close and the checkout open with
 * the same `cartId`. The cross and a press on the backdrop close the dialog and change nothing.
 * The link below opens the store's deep link instead.
 */
import { Image, ScrollView, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { Svg } from '../../../design_kit'
import { screenHeight } from '../../../platform/screenSize'
import { BFF_SCREENS, QUERY_STATUS } from '../../bff/vocabulary'
import { proceedToCheckoutFromBFF } from '../../navigation/checkout'
import { openDeepLink } from '../../navigation/openers'
import { useBffAction } from '../../session/useBffAction'
import { modalProps } from '../../store/modalProps'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { BrandButton } from '../../views/BrandButton'
import { Backdrop } from '../../views/dialogs/Backdrop'

/** Shown before the checkout: the basket's sold-out products, and the total without them. */
export function OutOfStockDialog({ total, products = [], storeDeepLink, cartId }: OutOfStockDialogProps) {
  const { brandColor } = useBasketTheme()
  const { basketSelection: texts, continue: goOn } = getLocale()
  // If the removal fails, `onSuccess` does not run: the dialog stays open, and its button can be
  // pressed again.
  const [removeSoldOut, { status }] = useBffAction(
    BFF_SCREENS.BASKET_SELECTION,
    'REMOVE_OUT_OF_STOCK_PRODUCTS',
    {
      onSuccess() {
        // The dialog goes first, so that it does not lie over the basket when the customer comes
        // back from the checkout.
        modalProps.hideModal()
        void proceedToCheckoutFromBFF({ cartId })
      },
    },
  )
  return (
    <Backdrop onPress={modalProps.hideModal}>
      <FadeIn visible duration={600} rise={40} style={box}>
        <LoadingWrapper accessibilityLabel="Fechar" onPress={modalProps.hideModal} style={close}>
          <Svg image="icon-close" width={16} height={16} fill="#999" />
        </LoadingWrapper>
        <Text accessibilityRole="header" style={[title, { marginBottom: 6 }]}>
          {texts.outOfStockProduct}
        </Text>
        <Text style={description}>{texts.outOfStockDescription}</Text>
        <ScrollView style={list}>
          {products.map(({ image, name }, place) => (
            <View key={place} style={product}>
              <Image source={{ uri: image }} resizeMode="contain" style={picture} />
              <Text style={productName}>{name}</Text>
            </View>
          ))}
        </ScrollView>
        <View style={totalRow}>
          <Text style={description}>{texts.updatedTotal}:</Text>
          <Text style={title}>{toMoney(total)}</Text>
        </View>
        <BrandButton
          label={goOn}
          isLoading={status === QUERY_STATUS.LOADING}
          onPress={() => removeSoldOut({ cartId })}
        />
        <LoadingWrapper onPress={() => void openDeepLink(storeDeepLink ?? '')} style={link}>
          <Text style={{ fontSize: 18, color: brandColor }}>{texts.seeOtherProducts}</Text>
        </LoadingWrapper>
      </FadeIn>
    </Backdrop>
  )
}
/**
 * All fields are optional, because all but `cartId` are spread from a payload of the back end that
 * may be missing.
 */
type OutOfStockDialogProps = {
  /** The basket's total without them. */
  total?: number
  /**
   * The products to be removed, not those that stay. Without any, the list is empty and the rest
   * still shows.
   */
  products?: { image?: string; name?: string }[]
  storeDeepLink?: string
  /**
   * Set by the button that opens the dialog, after the payload's fields, so it wins over an id in
   * the payload. The removal and the checkout must get the same one.
   */
  cartId?: string
}

/**
 * On a screen 800 high, half would be 400, so the limit is 420; on one 1000 high it is 500. The
 * height is read once, when the module loads.
 */
const box: ViewStyle = {
  width: '90%',
  maxWidth: 350,
  // Half the screen, but never less than a product needs to show.
  maxHeight: Math.max(screenHeight() / 2, 420),
  padding: 16,
  borderRadius: 8,
  backgroundColor: 'white',
}
/**
 * The padding enlarges the area to press from 16 to 32 points a side. The negative margin takes
 * the same 8 points back, so the cross still lines up with the box's own padding.
 */
const close: ViewStyle = { alignSelf: 'flex-end', padding: 8, margin: -8 }
const title: TextStyle = { fontSize: 21, lineHeight: 28, fontWeight: 'bold' }
const description: TextStyle = { fontSize: 14, lineHeight: 20 }
/**
 * Without growing, the list is only as high as its products. A long one scrolls once the box has
 * reached its greatest height.
 */
const list: ViewStyle = {
  flexGrow: 0,
  marginVertical: 10,
  borderBottomWidth: 1,
  borderBottomColor: '#e5e5e5',
}
const product: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 10 }
/**
 * As faint as a sold-out product in the basket's thumbnails.
 */
const picture: ImageStyle = { width: 74, height: 74, opacity: 0.4 }
const productName: TextStyle = { flex: 1, fontSize: 12, lineHeight: 16 }
const totalRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginBottom: 12,
}
const link: ViewStyle = { minHeight: 44, alignItems: 'center', justifyContent: 'center' }
