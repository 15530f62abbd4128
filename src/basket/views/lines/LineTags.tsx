/*
 * Draws the tags side by side in a fixed order: the subscription's mark, presale, condition. Each
 * depends on its own field of the line, and the condition also on the brand.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'
import { ConditionTagBadge } from './ConditionTagBadge'
import { PrimeMark } from './PrimeMark'

/** The tags above a product's name: subscription, presale, condition. */
export function LineTags({ isPrime, isPresale, condition = '' }: LineTagsProps) {
  // The hook is called ahead of the early return below, since React needs the same hooks on each
  // render. An empty condition, which is also the default, counts as none; "USED" counts for vrun
  // but not for pilo.
  const hasCondition = hasConditions[useBasketTheme().brand] && condition !== ''
  // An empty row would still take its bottom margin and a gap in the column around it, and push
  // the name down.
  if (!isPrime && !isPresale && !hasCondition) return null
  return (
    <View style={row}>
      {isPrime && <PrimeMark />}
      {isPresale && (
        <View style={frame}>
          <Text style={presale}>{getLocale().presaleTagContent}</Text>
        </View>
      )}
      {hasCondition && <ConditionTagBadge condition={condition} />}
    </View>
  )
}
type LineTagsProps = { isPrime?: boolean; isPresale?: boolean; condition?: string }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 2 }
const frame: ViewStyle = {
  height: 20,
  justifyContent: 'center',
  paddingHorizontal: 6,
  borderWidth: 1,
  borderColor: '#9d9d9d',
  borderRadius: 4,
}
const presale: TextStyle = { fontSize: 12, lineHeight: 15, fontWeight: 'bold' }
/** Whether the brand also sells used products, so that lines show the condition. */
const hasConditions: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: false, vrun: true }
