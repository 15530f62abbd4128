import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import type { Subscription } from './subscriptionRules'

/** Until when the customer subscribes, and how many express deliveries are left. */
export const PrimeSummary = ({ expiration, remainingDeliveries }: Subscription) => (
  <View style={row}>
    <Half picture={assets.calendar} upper="Você é prime até" lower={expiration} />
    <View style={{ width: 1, backgroundColor: '#ddd' }} />
    <Half picture={assets.rocket} upper={`${remainingDeliveries ?? ''} entregas a`} lower="jato restantes" />
  </View>
)

type HalfProps = { picture: typeof assets.calendar; upper: string; lower: string | null }
const Half = ({ picture, upper, lower }: HalfProps) => (
  <View style={half}>
    <Image source={picture} style={icon} />
    <Text style={text}>{upper}</Text>
    <Text style={[text, { fontWeight: 'bold' }]}>{lower}</Text>
  </View>
)

const row: ViewStyle = { flexDirection: 'row', marginVertical: 20 }
const half: ViewStyle = { flex: 1, alignItems: 'center', paddingHorizontal: 8 }
const icon: ImageStyle = { width: 40, height: 40, marginBottom: 8 }
const text: TextStyle = { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#333' }
