import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Svg, type SvgProps } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { useTheme } from '../../theme/theme'
import type { HighlightedText } from '../ProductCardProps'

/** A row of a small icon and what it stands for; one brand rules it off from the lines above. */
export function InfoLine({ icon, style, children }: InfoLineProps) {
  const { color, brand, looks } = useTheme()
  const isRuled = looks.productCard.ruledLines[brand]
  const fill = (isRuled ? color.primary : color.grey.medium)[brand]
  return (
    <View style={[row, style, isRuled && ruled]}>
      <Svg {...icon} fill={fill} />
      {children}
    </View>
  )
}
type InfoLineProps = { icon: SvgProps; style?: StyleProp<ViewStyle>; children: ReactNode }

/** A text whose second part stands out. */
export function Highlighted({ text, highlight }: HighlightedText) {
  return (
    <Text size="xxs" spacingLeft="xxs" style={{ flexShrink: 1 }}>
      {text}
      {highlight && (
        <Text size="xxs" color="green">
          {highlight}
        </Text>
      )}
    </Text>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const ruled: ViewStyle = { borderTopWidth: 2, borderTopColor: '#eee', paddingTop: 3, marginTop: 5 }
