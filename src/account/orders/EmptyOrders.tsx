import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { useOpener } from '../../core/links'
import { Svg } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { AccountButton } from '../views/AccountButton'
import type { EmptyOrders as Texts } from './orderActions'

/** What a customer without orders sees, or a search without results. */
export function EmptyOrders({ texts = {}, onPress }: EmptyOrdersProps) {
  const { title, subtitle, href, buttonText } = texts
  const open = useOpener()
  return (
    <ScrollView style={ground} contentContainerStyle={page}>
      <View style={frame}>
        <Svg image="icon-delivery" width={72} height={72} fill={BrandManager.colors.primary} />
      </View>
      <BrandText accessibilityRole="header" content={title} fontType="bold" style={heading} />
      <BrandText content={subtitle} fontType="bold" style={body} />
      {!!buttonText && (
        <AccountButton
          label={buttonText}
          onPress={onPress ?? (() => href && open({ deeplink: href }))}
          style={button}
        />
      )}
    </ScrollView>
  )
}
type EmptyOrdersProps = {
  texts?: Texts
  /** Opens the texts' own link unless something else is given. */
  onPress?: () => void
}

const ground: ViewStyle = { backgroundColor: '#ededed' }
const page: ViewStyle = { flexGrow: 1, padding: 24, alignItems: 'center', justifyContent: 'center' }
const frame: ViewStyle = {
  width: 140,
  height: 140,
  borderRadius: 70,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#fff',
}
const heading: TextStyle = { marginTop: 28, fontSize: 22, color: '#333', textAlign: 'center' }
const body: TextStyle = { marginTop: 12, fontSize: 14, lineHeight: 20, color: '#666', textAlign: 'center' }
const button: ViewStyle = { marginTop: 28, minWidth: 220 }
