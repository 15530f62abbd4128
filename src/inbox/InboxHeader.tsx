import { View, type ViewStyle } from 'react-native'
import type { BrandKey } from '../core/brand'
import { Svg, Text, useTheme } from '../design_kit'

/** The brand's logo and a title above the list, in two of the brands. */
export function InboxHeader() {
  const { brand } = useTheme()
  if (!hasHeader[brand]) return null
  return (
    <View style={centred}>
      <Svg image="icon-brand-rounded" fill="primary" width={88} height={88} />
      <Text strong size="lg" color="dark" spacingTop="xs">
        VEJA TODAS AS NOTIFICAÇÕES
      </Text>
    </View>
  )
}

const centred: ViewStyle = { alignItems: 'center', paddingVertical: 20 }
const hasHeader: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: true }
