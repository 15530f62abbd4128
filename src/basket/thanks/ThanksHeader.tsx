/*
 * Draws the top of the confirmation page in two coloured areas: the thanks with the address that
 * the confirmation goes to, and a darker band with the order number and its action buttons.
 * Closing leads to the brand's home page rather than back to the basket. The colours and the brand
 * come from the theme, so this must be rendered inside BasketThemeProvider.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { openHomePage } from '../navigation/openers'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { byPhone } from '../theme/byPhone'
import { Text } from '../theme/Text'
import { ModalCloseButton } from '../views/dialogs/ModalCloseButton'
import { ThanksActions } from './ThanksActions'
import type { PlacedHeader } from './thanksInfo'

/** The thanks, the order's number, and the buttons for the order. */
export function ThanksHeader({ orderId, customerEmail, actions }: PlacedHeader) {
  const { brand, brandColor, darkerBrandColor } = useBasketTheme()
  return (
    <>
      <View style={{ backgroundColor: brandColor }}>
        <ModalCloseButton color="white" top={byPhone(10, 5, 0)} onCloseModal={() => openHomePage(brand)} />
        <View style={thanks}>
          <Text accessibilityRole="header" style={heading}>
            Obrigada!
          </Text>
          <Text style={words}>confirmação de pedido enviada para: {customerEmail}</Text>
        </View>
      </View>
      <View style={[band, { backgroundColor: darkerBrandColor }]}>
        <View>
          <Text style={words}>número do pedido</Text>
          <Text style={[words, { fontSize: 18, fontWeight: 'bold' }]}>{orderId}</Text>
        </View>
        <ThanksActions actions={actions} />
      </View>
    </>
  )
}

const thanks: ViewStyle = { gap: 8, paddingHorizontal: 12, paddingBottom: 20 }
const heading: TextStyle = { fontSize: 32, lineHeight: 40, fontWeight: 'bold', color: 'white' }
const words: TextStyle = { fontSize: 14, lineHeight: 20, color: 'white' }
/**
 * Number and buttons sit at opposite ends of the band; when they don't fit side by side, the
 * buttons wrap below the number, with the same gap of 12 between the rows.
 */
const band: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  padding: 12,
}
