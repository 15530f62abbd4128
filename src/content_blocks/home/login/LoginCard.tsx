import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { BrandCard, Text } from '../../../brand_views'
import { textsOf, type BlockProps } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { getHomeLoginDescriptionText, getHomeLoginHelloText } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { logIn, useLogin } from '../../../core/session'
import { NativeBridge } from '../../../core/shell'
import { ContentButton } from '../../media/ContentButton'

/** Greets visitors and asks them to log in; whoever is logged in doesn't see it. */
export function LoginCard({ componentData, margins, style }: LoginCardProps) {
  const open = useOpener()
  const isVisitor = useLogin(({ waiting, logged }) => !waiting && !logged)
  if (!isVisitor) return null
  const { brand, colors, font } = BrandManager
  const { loginTitle, loginSubtitle } = textsOf(componentData)
  return (
    <BrandCard
      brand={brand}
      style={[card, margins?.bottom ? { marginBottom: margins.bottom } : { marginTop: 12 }, style]}
    >
      <Text accessibilityRole="header" style={[title, { fontSize: font.size.xxxl }]}>
        {loginTitle ?? getHomeLoginHelloText(brand)}
      </Text>
      <Text style={[subtitle, { fontSize: font.size.md }]}>
        {loginSubtitle ?? getHomeLoginDescriptionText(brand)}
      </Text>
      <ContentButton
        title="entrar"
        onPress={() => open({ leave: askForLogin })}
        backgroundColor={colors.primary}
        titleStyle={{ fontWeight: 'bold', fontSize: font.size.xxl }}
        shadow
      />
    </BrandCard>
  )
}
type LoginCardProps = Pick<BlockProps, 'componentData' | 'margins'> & { style?: StyleProp<ViewStyle> }

function askForLogin() {
  const event = `${BrandManager.brand.toUpperCase()}:Home:Login`
  void orElse('trackLogin ERROR: ', undefined, () => {
    NativeBridge.Analytics.logEvent(event)
    NativeBridge.Analytics.trackADBAction(event)
  })
  void orElse('requestLogin error: ', false, () => logIn('HOME'))
}

const card: ViewStyle = { marginHorizontal: 12, padding: 24 }
const title: TextStyle = { fontWeight: 'bold', color: 'black' }
const subtitle: TextStyle = { color: '#595959', marginTop: 8, marginBottom: 20 }
