import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { getTextStyled } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { Touchable } from '../../../design_kit'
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
      <Touchable accessibilityRole="button" onPress={rate} style={[button, { borderColor: colors.primary }]}>
        <Text style={[label, { fontSize: font.size.sm, color: colors.primary }]}>
          {getTextStyled('quero avaliar')}
        </Text>
      </Touchable>
    </View>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 24,
  paddingBottom: 20,
}
const question: TextStyle = { flexGrow: 1, color: 'black' }
const button: ViewStyle = {
  minHeight: 44,
  paddingHorizontal: 16,
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 4,
}
const label: TextStyle = { fontWeight: 'bold' }
