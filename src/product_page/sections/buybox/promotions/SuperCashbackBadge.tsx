import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../../../design_kit'
import { useBrand } from '../../../store/pageHooks'
import { useComposition, useMainOffer } from '../../../store/productHooks'
import { isSuperCashback } from './isSuperCashback'

/** Highlights an offer that brings much back into the wallet. */
export function SuperCashbackBadge({ productId }: { productId: string }) {
  const brand = useBrand()
  const { offer } = useMainOffer(productId)
  const pageConfig = useComposition(productId)?.components?.['page-config']
  if (!isSuperCashback(offer, pageConfig)) return null
  return (
    <View style={strip}>
      <Svg image="super-cashback-background" width={320} height={40} />
      <View inline style={row}>
        <Svg image="icon-ivu-symbol-white" width={24} height={20} />
        <Text color="white">
          {brand !== 'ovra' && 'Oferta com '}
          <Text color="white" strong>
            SUPER CASHBACK
          </Text>
        </Text>
      </View>
    </View>
  )
}

const strip: ViewStyle = { alignSelf: 'center', width: 320, maxWidth: '100%', height: 40, overflow: 'hidden' }
const row: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
}
