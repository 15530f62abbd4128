import type { ViewStyle } from 'react-native'
import { Badge, Text, useTheme, View } from '../../design_kit'
import { formatDate } from '../../core/formats'
import { getLaunchingAt, isPreSale } from '../store/choice/availability'
import { useChoice, useMainOffer } from '../store/productHooks'

/** When a product that is sold ahead comes out. */
export function PreSaleNotice({ productId }: { productId: string }) {
  const { brand, color } = useTheme()
  const { skus } = useChoice(productId)
  const launch = getLaunchingAt(useMainOffer(productId).offer, skus)
  if (!launch || !isPreSale(launch)) return null
  const isPilo = brand === 'pilo'
  const ink = isPilo ? color.secondary.pilo : undefined
  return (
    <View inline style={row}>
      <Badge variant="bordered" style={ink && { borderColor: ink }}>
        <Text style={ink && { color: ink }}>Pré-venda</Text>
      </Badge>
      <Text size="xs" color={isPilo ? 'medium' : 'dark'}>
        Lançamento em{' '}
        <Text size="xs" color="dark">
          {formatDate(launch)}
        </Text>
      </Text>
    </View>
  )
}

const row: ViewStyle = { alignItems: 'center', flexWrap: 'wrap', gap: 10, paddingBottom: 10 }
