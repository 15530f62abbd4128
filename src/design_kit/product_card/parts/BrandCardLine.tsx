/*
 * Puts the installment text beside a card icon in an InfoLine, in one of two looks. A ruled brand
 * gets the bare text, the others a grey box that also names the card.
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../primitives/Text'
import { useTheme } from '../../theme/theme'
import { getFullBrandName } from '../../tokens/brandNames'
import { InfoLine } from './InfoLine'

/** The installments that the brand's own card gives. */
export function BrandCardLine({ children }: { children: string }) {
  const { brand, looks } = useTheme()
  // InfoLine reads the same flag to add its rule and its primary colour, so both must keep using
  // ruledLines.
  const isRuled = looks.productCard.ruledLines[brand]
  const name = `Cartão ${getFullBrandName(brand)}`
  // The icon's title carries the card's name in both looks, including the ruled one that doesn't
  // print it.
  const icon = { image: 'icon-brand-card-default', width: 30, height: 16, title: name }
  return (
    <InfoLine icon={icon} style={!isRuled && filled}>
      <View style={{ marginLeft: 5, flexShrink: 1 }}>
        {!isRuled && <Text size="xxs">{name}</Text>}
        <Text size="xxs">{children}</Text>
      </View>
    </InfoLine>
  )
}

const filled: ViewStyle = { backgroundColor: '#f1f1f1', padding: 5, marginTop: 3 }
