/*
 * Shows a question and a button that opens the product's page with the rating route and a campaign
 * of its own. The link uses the running brand, and unlike the rest of the order card takes no
 * configs.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { getTextStyled } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { PushButton } from '../../../design_kit'
import { address, withQuery } from '../../../platform/address'

/** Asks how the customer likes what has arrived. */
export function RatingInvitation({ productId = '' }: { productId?: string }) {
  const open = useOpener()
  const { brand, colors, font } = BrandManager
  const rate = () =>
    open({
      deeplink: withQuery(`${brand}://produto/${address`${productId}`}`, {
        routeName: 'avaliacao',
        productId,
        campaignId: 'LastOrderApp',
      }),
    })
  return (
    <View style={row}>
      <Text style={[question, { fontSize: font.size.sm }]}>E aí, gostou do produto?</Text>
      <PushButton
        look={{ Text, box, text: { fontWeight: 'bold', fontSize: font.size.sm, color: colors.primary } }}
        label={getTextStyled('quero avaliar')}
        onPress={rate}
        style={{ borderColor: colors.primary }}
      />
    </View>
  )
}

/**
 * Where question and button don't fit side by side, the button wraps onto the next line.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 24,
  paddingBottom: 20,
}
/**
 * Growing into the free space pushes the button to the right edge.
 */
const question: TextStyle = { flexGrow: 1, color: 'black' }
/**
 * Leaves out the border's colour, which depends on the brand and is added while rendering.
 */
const box: ViewStyle = { minHeight: 44, paddingHorizontal: 16, borderWidth: 1, borderRadius: 4 }
