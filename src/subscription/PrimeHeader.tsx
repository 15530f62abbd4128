import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { Touchable } from '../design_kit'
import { osName } from '../platform/os'
import { isActive, type Subscription } from './subscriptionRules'
import { red } from './SubscriptionButton'

/** The way back, the subscription's seal, and the days that are left. */
export function PrimeHeader({ subscription, onClose }: PrimeHeaderProps) {
  const isLastDay = subscription?.remaining === 1
  return (
    <View style={header}>
      <Touchable accessibilityRole="button" accessibilityLabel="Voltar" onPress={onClose} style={side}>
        <Image source={osName === 'ios' ? assets.redArrow : assets.arrowBack} style={arrow} />
      </Touchable>
      <PrimeSeal />
      <View style={[side, { alignItems: 'flex-end' }]}>
        {subscription && isActive(subscription) && (
          <>
            <Text style={small}>{isLastDay ? 'resta' : 'restam'}</Text>
            <Text style={[small, { fontWeight: 'bold' }]}>
              {subscription.remaining} {isLastDay ? 'dia' : 'dias'}
            </Text>
          </>
        )}
      </View>
    </View>
  )
}
type PrimeHeaderProps = { subscription: Subscription | null; onClose: () => void }

/** Not every brand has the subscription, and with it the seal. */
export const PrimeSeal = () =>
  assets.seloPrimeCell ? <Image source={assets.seloPrimeCell} resizeMode="contain" style={seal} /> : null

const header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 56,
  backgroundColor: 'white',
}
const side: ViewStyle = { width: 90, height: 56, justifyContent: 'center', paddingHorizontal: 16 }
const arrow: ImageStyle = { width: 24, height: 24, tintColor: red }
const seal: ImageStyle = { width: 84, height: 28 }
const small: TextStyle = { fontSize: 13, color: '#666' }
