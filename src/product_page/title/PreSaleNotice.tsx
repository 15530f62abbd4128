/*
 * Shows a badge and the launch date while a product is on presale, and nothing otherwise. The date
 * is worked out from the main offer and the chosen SKUs, and the colours from the brand's entry in
 * `inks`.
 */
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { Badge, Text, useTheme, View } from '../../design_kit'
import { formatDate } from '../../core/formats'
import { getLaunchingAt, isPreSale } from '../store/choice/availability'
import { useChoice, useMainOffer } from '../store/productHooks'

/** The launch date of a product on presale. */
export function PreSaleNotice({ productId }: { productId: string }) {
  const { brand, color } = useTheme()
  const { skus } = useChoice(productId)
  const launch = getLaunchingAt(useMainOffer(productId).offer, skus)
  // The hooks above must stay ahead of this return, since React needs the same hooks on each
  // render.
  if (!launch || !isPreSale(launch)) return null
  const { badge, words } = inks[brand]
  // Only `pilo` names a badge colour, so its `ink` is `color.secondary.pilo`. For the other brands
  // it is undefined and neither style is applied.
  const ink = badge && color[badge][brand]
  return (
    <View inline style={row}>
      <Badge variant="bordered" style={ink && { borderColor: ink }}>
        <Text style={ink && { color: ink }}>Pré-venda</Text>
      </Badge>
      <Text size="xs" color={words}>
        Lançamento em{' '}
        <Text size="xs" color="dark">
          {formatDate(launch)}
        </Text>
      </Text>
    </View>
  )
}

/** Without a colour for the brand, the badge is grey. */
const inks: Record<BrandKey, { badge?: 'secondary'; words: 'medium' | 'dark' }> = {
  ovra: { words: 'dark' },
  teka: { words: 'dark' },
  pilo: { badge: 'secondary', words: 'medium' },
  vrun: { words: 'dark' },
}
const row: ViewStyle = { alignItems: 'center', flexWrap: 'wrap', gap: 10, paddingBottom: 10 }
