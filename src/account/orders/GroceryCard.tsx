import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { useOpener } from '../../core/links'
import { Svg, Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { AccountCard } from '../views/AccountCard'

/** A link to the orders of the grocery. */
export function GroceryCard({ cardText, buttonText, url }: GroceryCardProps) {
  const { primary } = BrandManager.colors
  const open = useOpener()
  return (
    <AccountCard style={card}>
      <View style={top}>
        <Svg image="icon-basket" width={36} height={36} fill={primary} />
        <BrandText content={cardText} style={text} />
      </View>
      <Touchable onPress={() => url && open({ deeplink: url })} style={bar}>
        <BrandText content={buttonText} isButton fontType="bold" style={{ color: primary }} />
        <Svg image="icon-right-arrow" width={12} height={12} fill={primary} />
      </Touchable>
    </AccountCard>
  )
}
type GroceryCardProps = { cardText?: string; buttonText?: string; url?: string }

const card: ViewStyle = {
  flexBasis: 'auto',
  marginHorizontal: 8,
  marginTop: 8,
  borderRadius: 4,
  overflow: 'hidden',
}
const top: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 }
const text: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: '#333' }
const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  paddingHorizontal: 12,
  borderTopWidth: 1,
  borderColor: '#ededed',
}
